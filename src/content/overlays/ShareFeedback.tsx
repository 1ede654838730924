import { OpenFeedback } from '@/HomeDeviceInventory/actions';
import { localize } from '@/localization/localize';
import { useAppDispatch } from '@/services/appStore';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { DarkBar } from './DarkBar';
import { useTimeout } from './useTimeout';

interface ShareFeedbackProps {
  /** Milliseconds until it goes by itself. */
  timer: number;
  visible: boolean;
  setVisibility: (isVisible: boolean) => void;
  onTimeout?: () => void;
}

const apology = localize('LABEL')(
  "We're sorry this wasn't helpful. Can you tell us more about what you are looking for?",
);
const shareFeedback = localize('BUTTON')('Share Feedback');

export function ShareFeedback({ timer, visible, setVisibility, onTimeout }: ShareFeedbackProps) {
  const dispatch = useAppDispatch();
  useTimeout(visible, timer, () => {
    onTimeout?.();
    setVisibility(false);
  });

  function share() {
    setVisibility(false);
    dispatch(OpenFeedback());
  }

  if (!visible) return null;
  return (
    <DarkBar message={apology}>
      <DarkButton title={shareFeedback} onPress={share} style={{ marginBottom: 0 }} />
    </DarkBar>
  );
}
