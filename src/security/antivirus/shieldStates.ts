/*
 * Tells for each shield whether it is on and whether the user ignores it, and derives from that
 * which ones count as issues. The plain functions serve a single reading; the hook keeps a copy
 * for a component and updates it with each dispatched action, without reading again.
 */
import { ignore } from '@/services/helpers/ignore';
import { useAnswer } from '@/services/helpers/useAnswer';
import { isShieldOn, SHIELD, setShield, shields } from '../shields';
import { AntiVirusPersistence as stored } from './AntiVirusPersistence';

interface ShieldState {
  shield: SHIELD;
  enabled: boolean;
  ignored: boolean;
}

export enum ShieldActionType {
  IGNORE = 'ignore',
  SET_ENABLE = 'set_enable',
}

type ShieldAction =
  | { type: ShieldActionType.IGNORE; shield: SHIELD }
  | { type: ShieldActionType.SET_ENABLE; shield: SHIELD; value: boolean };

/**
 * The functions are taken off the store here and called on these entries, so they must not depend
 * on `this` being the store.
 */
const ignoreFlags = {
  [SHIELD.APP_INSTALL_SHIELD]: { read: stored.isAppShieldIgnored, write: stored.setAppShieldIgnored },
  [SHIELD.FILE_SHIELD]: { read: stored.isFileShieldIgnored, write: stored.setFileShieldIgnored },
  [SHIELD.WEB_SHIELD]: { read: stored.isWebShieldIgnored, write: stored.setWebShieldIgnored },
};

/**
 * Stands in both for a failed reading and, in the hook, for one that hasn't answered yet.
 */
const allUnused = shields.map((shield) => ({ shield, enabled: false, ignored: false }));

async function stateOf(shield: SHIELD): Promise<ShieldState> {
  const [enabled, ignored] = await Promise.all([isShieldOn(shield), ignoreFlags[shield].read()]);
  return { shield, enabled, ignored };
}

/** When anything can't be read, no shield counts as on. */
export const getShieldStates = (): Promise<ShieldState[]> =>
  Promise.all(shields.map(stateOf)).catch(() => allUnused);

/**
 * A shield that is off but ignored is left out.
 */
export const unusedShields = (states: ShieldState[]): SHIELD[] =>
  states.filter(({ enabled, ignored }) => !enabled && !ignored).map(({ shield }) => shield);

export function useShieldStates() {
  const [states, setStates] = useAnswer(getShieldStates, undefined);
  const change = (shield: SHIELD, part: Partial<ShieldState>) =>
    setStates((all) => all?.map((state) => (state.shield === shield ? { ...state, ...part } : state)));

  /** The permissions are the caller's concern. */
  async function dispatch(action: ShieldAction): Promise<void> {
    // Ignoring shows at once: the write isn't waited for, and its failure is swallowed. The switch
    // below is waited for, so when setShield fails the state stays as it was and the caller gets
    // the rejection.
    if (action.type === ShieldActionType.IGNORE) {
      ignoreFlags[action.shield].write(true).catch(ignore);
      return change(action.shield, { ignored: true });
    }
    await setShield(action.shield, action.value);
    change(action.shield, { enabled: action.value });
  }

  // While loading, each shield looks unused; `loading` tells this apart from a real answer.
  return { loading: !states, shieldStates: states ?? allUnused, dispatch };
}
