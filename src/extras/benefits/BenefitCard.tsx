/*
 * Draws one card per benefit and binds each card's press to its benefit. Cloud backup goes to its
 * own card, which also needs the helper handler; the others share a ToolCard whose content is
 * looked up in `contents`.
 */
import { Benefit } from '@/config/benefits';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { HelperButtonProps } from '../backupCard/HelperButton';
import { CallOut, ToolCard } from '../parts/ToolCard';
import { BenefitRow } from './BenefitRow';
import { benefitAdditionalDescription, benefitCallOutOption } from './benefitLooks';
import { SecureBackUpCard } from './SecureBackUpCard';
import { AntivirusDynamicCard, WebShieldDynamicCard } from './statusCards';

interface Handlers extends HelperButtonProps {
  onClick: (benefit: Benefit) => void;
}

/**
 * Has no entry for CLOUD_BACKUP: the early return in `BenefitCard` removes it from the type before
 * the lookup. A further benefit needs an entry here or a branch there.
 */
const contents = {
  [Benefit.ANTIVIRUS]: AntivirusDynamicCard,
  [Benefit.WebShield]: WebShieldDynamicCard,
  [Benefit.WIFI_SECURITY]: BenefitRow,
  [Benefit.SPEED_CHECK]: BenefitRow,
};

function BenefitCard({ benefit, onClick, onbackUpHelperBtnClick }: Handlers & { benefit: Benefit }) {
  // Hooks must stay above the early return, so that they run on each render.
  const { primary } = useTheme().colors;
  const open = () => onClick(benefit);
  if (benefit === Benefit.CLOUD_BACKUP) {
    return (
      <SecureBackUpCard benefit={benefit} onPress={open} onbackUpHelperBtnClick={onbackUpHelperBtnClick} />
    );
  }
  const Content = contents[benefit];
  return (
    <ToolCard onPress={open}>
      <Content benefit={benefit} />
      {benefitCallOutOption(benefit) && (
        <CallOut text={benefitAdditionalDescription(benefit) ?? ''} color={primary} />
      )}
    </ToolCard>
  );
}

/**
 * The benefit is the React key, so the list must not hold duplicates.
 */
export const Benefits = ({ benefits, ...handlers }: Handlers & { benefits: Benefit[] }) =>
  benefits.map((benefit) => <BenefitCard key={benefit} benefit={benefit} {...handlers} />);
