/*
 * Shares the state of the coach mark between the screens and their support buttons. Components ask
 * for it to open, or hold it back, through the context, and the provider works out from these
 * wishes, the registration and the support options whether it may be visible. The options come
 * from a watcher component that is loaded only for a registered user and reports back through a
 * callback.
 */
import {
  type ComponentType,
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useMemo,
  useState,
} from 'react';
import { useIsRegistered } from '@/services/appStore';
import { ignore } from '@/services/helpers/ignore';

/** The state of the support button's coach mark, which all buttons share. */
export interface FABOverlayContext {
  shownThisSession: boolean;
  setShownThisSession(): void;
  /** A screen holds the coach mark back. */
  deferDisplay: boolean;
  setDeferThisSession(isDeferred: boolean): void;
  open: boolean;
  setOpen(isOpen: boolean): void;
  /**
   * Derived by the provider from the other conditions, and so without a setter.
   */
  overlayVisible: boolean;
  clearState(): void;
}

/**
 * Serves components drawn outside the provider: they can call the setters without effect, and the
 * coach mark stays hidden.
 */
export const defaultOverlayContext: FABOverlayContext = {
  shownThisSession: false,
  setShownThisSession: ignore,
  deferDisplay: false,
  setDeferThisSession: ignore,
  open: false,
  setOpen: ignore,
  overlayVisible: false,
  clearState: ignore,
};

const Context = createContext(defaultOverlayContext);

export const useFABOverlayContext = (): FABOverlayContext => useContext(Context);

type Watcher = ComponentType<{ onChange: (hasOptions: boolean) => void }>;

/** The options bring the support SDK along, which the start of the app does without. */
function useOptionsWatcher(isNeeded: boolean): Watcher | undefined {
  // Keeps the whole module object and not the component itself, because a state setter given a
  // function would call it as an updater.
  const [loaded, setLoaded] = useState<{ OptionsWatcher: Watcher }>();
  useEffect(() => {
    if (isNeeded) import('./coachMark/OptionsWatcher').then(setLoaded, ignore);
  }, [isNeeded]);
  // The module stays loaded after a sign-out, but the watcher is no longer returned and so
  // unmounts.
  return isNeeded ? loaded?.OptionsWatcher : undefined;
}

export function FABOverlayContextProvider({ children }: PropsWithChildren) {
  const [shownThisSession, setShown] = useState(false);
  const [deferDisplay, setDeferThisSession] = useState(false);
  const [open, setOpen] = useState(false);
  const [hasOptions, setHasOptions] = useState(false);
  // Made once by the state's initializer, so both functions keep their identity and don't set off
  // the effect or the memo below.
  const [{ setShownThisSession, clearState }] = useState(() => ({
    setShownThisSession: () => setShown(true),
    clearState: () => setShown(false),
  }));

  // However a registration ends, the next user gets the coach mark again.
  const isRegistered = useIsRegistered();
  // `clearState` is returned as the effect's cleanup, not called here. It runs when `isRegistered`
  // turns from true to false, or when the provider unmounts.
  useEffect(() => (isRegistered ? clearState : undefined), [isRegistered, clearState]);

  const OptionsWatcher = useOptionsWatcher(isRegistered);
  // All four must hold: with `open`, a registration and options, a screen that sets `deferDisplay`
  // still hides the overlay, and it appears once that screen lets go.
  const overlayVisible = open && !deferDisplay && isRegistered && hasOptions;
  // Keeps the same object while nothing has changed, since a new one would redraw all users of the
  // context. The two plain state setters can be left out of the dependencies because React keeps
  // them stable.
  const value = useMemo(
    () => ({
      shownThisSession,
      setShownThisSession,
      deferDisplay,
      setDeferThisSession,
      open,
      setOpen,
      overlayVisible,
      clearState,
    }),
    [shownThisSession, setShownThisSession, deferDisplay, open, overlayVisible, clearState],
  );
  return (
    <Context value={value}>
      {children}
      {OptionsWatcher && <OptionsWatcher onChange={setHasOptions} />}
    </Context>
  );
}
