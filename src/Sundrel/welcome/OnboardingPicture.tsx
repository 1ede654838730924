import { Phone } from '@/ui/illustrations/pieces/devices';
import { Backdrop, Scene, Sparkle } from '@/ui/illustrations/pieces/Scene';
import { Cloud, Heart, Shield, Star, TickBadge } from '@/ui/illustrations/pieces/signs';
import { colors } from '../kit/colors';

/** A phone among the services that can be chosen for it. */
export const OnboardingPicture = ({ side }: { side: number }) => (
  <Scene width={side} height={side}>
    <Backdrop />
    <Phone x={102} y={28} width={80}>
      <Shield x={40} y={78} size={48} />
    </Phone>
    <Cloud x={66} y={78} size={32} />
    <TickBadge x={66} y={146} size={30} />
    <Heart x={220} y={84} size={32} color={colors.warning} />
    <Star x={216} y={148} size={34} color={colors.accent} />
    <Sparkle x={204} y={42} size={16} color={colors.primary} />
    <Sparkle x={42} y={114} size={11} color={colors.warning} />
  </Scene>
);
