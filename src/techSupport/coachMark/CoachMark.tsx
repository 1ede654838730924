/*
 * Lays an overlay over the screen with a cutout at the support button and a speech bubble above
 * it. Whether it is open lives in the shared overlay context, while storage remembers across runs
 * that it was shown. `useOpening` decides when to open, `markAsShown` records the showing, and
 * closing changes `open` but leaves the overlay mounted.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { sleep } from '@/services/helpers/sleep';
import { whenAnswered } from '@/services/helpers/whenAnswered';
import { Overlay } from '@/ui/fab/Overlay';
import { useCutoutPosition } from '@/ui/fab/useCutoutPosition';
import { useIsShown } from '@/ui/loading/Together';
import { useDismissByBack } from '@/ui/modal/useDismissByBack';
import { Portal } from '@/ui/portal/Portal';
import { useIsToastShown } from '@/ui/toasts/ToastHost';
import { useFABOverlayContext } from '../FABOverlayContext';
import { TechSupportCoachMarkShown } from '../supportEvents';
import { useOverlayPersistence } from './overlayPersistence';
import { PersonalGrenvikOverlayContent } from './PersonalGrenvikOverlayContent';

interface CoachMarkProps {
  buttonWidth: number;
  onPressCutout: () => void;
}

/** Introduces the support button once. Mount it only beside a button that is drawn. */
export function CoachMark({ buttonWidth, onPressCutout }: CoachMarkProps) {
  const { open, setOpen, deferDisplay } = useFABOverlayContext();
  const persistence = useOverlayPersistence();
  const { overlayRight, overlayBottom, radius } = useCutoutPosition();
  // Screens below the one in front keep their buttons.
  const isFocused = useIsFocused();
  // A toast would cover the very button that it points to.
  const isToastShown = useIsToastShown();
  // The condition matters only for opening. Once `mounted` is true it stays so, and a later toast
  // does not take the mark away.
  const mounted = useOpening(useIsShown() && isFocused && !isToastShown);
  // `open` is shared, so `mounted` keeps an instance that did not open the mark from showing it.
  // Losing focus hides the mark without changing `open`.
  const isOpen = mounted && open && !deferDisplay && isFocused;
  const close = () => setOpen(false);
  useDismissByBack(isOpen, close);

  async function markAsShown() {
    // While 'shown' is stored, a repeated call tracks no second event.
    if ((await persistence.overlayDismissState()) === 'shown') return;
    analytics.trackEvent(TechSupportCoachMarkShown());
    // This is the mark that `useOpening` reads in later runs. It is not awaited, so a failure here
    // does not stop the next write.
    persistence.setOverlayShown().catch(ignore);
    await persistence.setOverlayDismissState('shown');
  }

  if (!mounted) return null;
  return (
    <Portal>
      <Overlay
        mounted
        open={isOpen}
        right={overlayRight}
        bottom={overlayBottom}
        radius={radius}
        cutoutWidth={buttonWidth}
        setShown={() => void markAsShown().catch(ignore)}
        setOpen={(next) => {
          setOpen(next);
          persistence.setOverlayDismissState('dismissed').catch(ignore);
        }}
        onPressCutout={() => {
          // Closing comes first, so whatever the handler does to the shared state has the last
          // word.
          close();
          onPressCutout();
        }}
        content={
          <PersonalGrenvikOverlayContent
            closeOverlay={close}
            style={{ position: 'absolute', left: 0, width: '100%', bottom: overlayBottom + radius + 60 }}
          />
        }
      />
    </Portal>
  );
}

/** Opens the coach mark when it is due, and says whether this one did. It closes with whoever opened it. */
function useOpening(canOpen: boolean): boolean {
  const { shownThisSession, setShownThisSession, setOpen } = useFABOverlayContext();
  const persistence = useOverlayPersistence();
  const [mounted, setMounted] = useState(false);

  useEffect(() => {
    // The session flag comes from the context, so other instances stop here without waiting for
    // storage.
    if (!canOpen || shownThisSession) return;
    // Storage is asked first: a mark that was shown gives false at once, and otherwise the answer
    // is true after the pause.
    const isDue = async () => !(await persistence.overlayShown()) && sleep(250).then(() => true);
    return whenAnswered(isDue(), (due) => {
      if (!due) return;
      setMounted(true);
      setOpen(true);
      setShownThisSession();
    });
  }, [canOpen, shownThisSession, persistence, setOpen, setShownThisSession]);

  // Only the instance that opened the mark gets a cleanup, so unmounting another one leaves it
  // open.
  useEffect(() => (mounted ? () => setOpen(false) : undefined), [mounted, setOpen]);
  return mounted;
}
