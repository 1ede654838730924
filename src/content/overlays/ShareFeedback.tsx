/*
 * Asks a reader who found nothing useful to say more, in a bar that goes by itself after a while
 * or when its button is pressed.
 */
import { localize } from '@/localization/localize';
import { useTimeout } from '@/services/helpers/useTimeout';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { DarkBar } from './DarkBar';

interface ShareFeedbackProps {
  /** Milliseconds until it goes by itself. */
  timer: number;
  visible: boolean;
  /**
   * Visibility belongs to the owner; this component only ever asks for false.
   */
  setVisibility: (isVisible: boolean) => void;
  onShare: () => void;
  onTimeout?: () => void;
}

const apology = localize('LABEL')(
  "We're sorry this wasn't helpful. Can you tell us more about what you are looking for?",
);
const shareFeedback = localize('BUTTON')('Share Feedback');

export function ShareFeedback({ timer, visible, setVisibility, onShare, onTimeout }: ShareFeedbackProps) {
  // A press hides the bar, and once the owner has set visible to false the running timer is
  // cleared. So onTimeout tells of a bar that was left alone, not of one that was answered.
  useTimeout(visible, timer, () => {
    onTimeout?.();
    setVisibility(false);
  });

  function share() {
    setVisibility(false);
    onShare();
  }

  if (!visible) return null;
  return (
    <DarkBar message={apology}>
      <DarkButton title={shareFeedback} onPress={share} style={{ marginBottom: 0 }} />
    </DarkBar>
  );
}
