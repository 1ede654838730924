import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { appState } from '@/platform/appState';
import { network } from '@/platform/network';
import { addWebSheildStatusListener, WebShield } from '@/platform/webShield';
import { isNetworkConnected } from '@/services/helpers/connectivity';
import { ignore } from '@/services/helpers/ignore';
import { useSubscription } from '@/services/helpers/useSubscription';
import { WebShieldState } from '../webShieldState';

const { Connected, Disconnected, NoInternet } = WebShieldState;
/** How long a tap waits for its first status before the button works again. */
const statusLimit = 5000;

/** Without a network, that is why the shield isn't up, whatever the profile says. */
const onWebShieldNotConntected = async (status: string) =>
  (await isNetworkConnected()) ? status : NoInternet;

/** Mirrors the state of the VPN profile, which belongs to the native module. */
export function useWebShield(): { scanState: string; toggle: () => void } {
  const [scanState, setScanState] = useState(Disconnected);
  /** An answer that was asked for before the latest status is dropped. */
  const latest = useRef({ turn: 0, deafUntil: 0 }).current;

  function show(status: string): void {
    latest.turn++;
    latest.deafUntil = 0;
    setScanState(status);
  }

  async function read(): Promise<void> {
    const { turn } = latest;
    const status = await WebShield.getVPNStatus();
    const shown = status === Connected ? status : await onWebShieldNotConntected(status);
    if (turn === latest.turn) setScanState(shown);
  }

  const readAtOpening = useEffectEvent(() => read().catch(ignore));
  useEffect(() => {
    (async () => WebShield.startLivePolling())().catch(ignore);
    void readAtOpening();
  }, []);
  useSubscription(addWebSheildStatusListener, ({ status }) => show(status));

  const readIfOffline = () => void (scanState === NoInternet && read().catch(ignore));
  const onNetworkChange = useEffectEvent(readIfOffline);
  useEffect(() => network.addListener(() => onNetworkChange()), []);
  useSubscription(appState.addListener, readIfOffline);

  async function toggleWebShield(): Promise<void> {
    const { turn } = latest;
    const isPossible = scanState === Connected || (await isNetworkConnected());
    if (turn !== latest.turn) return;
    if (isPossible) await WebShield.toggleWebShield();
    else show(NoInternet);
  }

  function toggle(): void {
    // A second tap would undo the first.
    if (Date.now() < latest.deafUntil) return;
    latest.deafUntil = Date.now() + statusLimit;
    toggleWebShield().catch(() => {
      latest.deafUntil = 0;
    });
  }

  return { scanState, toggle };
}
