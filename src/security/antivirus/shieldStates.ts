import { useEffect, useState } from 'react';
import { storageKeys } from '@/config/storageKeys';
import { ignore } from '@/services/helpers/ignore';
import { isBoolean } from '@/services/helpers/json';
import { getJson } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';
import { isShieldOn, SHIELD, setShield, shields } from '../shields';

interface ShieldState {
  shield: SHIELD;
  enabled: boolean;
  ignored: boolean;
}

const ignoredKeys = {
  [SHIELD.APP_INSTALL_SHIELD]: storageKeys.appShieldIgnored,
  [SHIELD.FILE_SHIELD]: storageKeys.fileShieldIgnored,
  [SHIELD.WEB_SHIELD]: storageKeys.webShieldIgnored,
};

const allUnused = shields.map((shield) => ({ shield, enabled: false, ignored: false }));

async function stateOf(shield: SHIELD): Promise<ShieldState> {
  const [enabled, ignored] = await Promise.all([
    isShieldOn(shield),
    getJson(ignoredKeys[shield], isBoolean, false),
  ]);
  return { shield, enabled, ignored };
}

/** When anything can't be read, no shield counts as on. */
export const getShieldStates = (): Promise<ShieldState[]> =>
  Promise.all(shields.map(stateOf)).catch(() => allUnused);

export const unusedShields = (states: ShieldState[]): SHIELD[] =>
  states.filter(({ enabled, ignored }) => !enabled && !ignored).map(({ shield }) => shield);

export function useShieldStates() {
  const [states, setStates] = useState<ShieldState[]>();
  useEffect(() => void getShieldStates().then(setStates), []);
  const change = (shield: SHIELD, part: Partial<ShieldState>) =>
    setStates((all) => all?.map((state) => (state.shield === shield ? { ...state, ...part } : state)));

  return {
    loading: !states,
    shieldStates: states ?? allUnused,
    ignoreShield(shield: SHIELD): void {
      storeValue(ignoredKeys[shield], JSON.stringify(true)).catch(ignore);
      change(shield, { ignored: true });
    },
    /** The permissions are the caller's concern. */
    async setEnabled(shield: SHIELD, enabled: boolean): Promise<void> {
      await setShield(shield, enabled);
      change(shield, { enabled });
    },
  };
}
