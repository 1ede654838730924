/*
 * Draws a fixed composition from the shared illustration pieces. The caller's width and height
 * reach only Scene, while each piece keeps its constant position and size.
 */
import type { ComponentProps } from 'react';
import { Phone } from '@/ui/illustrations/pieces/devices';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Backdrop, Scene, Sparkle } from '@/ui/illustrations/pieces/Scene';
import { Shield, Wifi } from '@/ui/illustrations/pieces/signs';

/** A phone in a wireless network, behind a shield. */
export function WiFiSecurityImage(room: Pick<ComponentProps<typeof Scene>, 'width' | 'height'>) {
  // Gives the screen its white and both sparkles the same soft tone.
  const colors = usePictureColors();
  return (
    <Scene {...room}>
      <Backdrop />
      <Phone x={92} y={30} width={78} screen={colors.white}>
        <Wifi x={39} y={66} size={48} />
      </Phone>
      <Shield x={182} y={146} size={76} />
      <Sparkle x={62} y={84} size={18} color={colors.soft} />
      <Sparkle x={210} y={66} size={24} color={colors.soft} />
    </Scene>
  );
}
