/*
 * Simulates the shield's profile in two layers: the remembered profile holds the last settled
 * status, and passing holds one on the way, which getVPNStatus prefers. A toggle sets the passing
 * status, waits, and then settles. Listeners hear of changes only after startLivePolling.
 */
import { remember } from '../phone/remember';
import { untilRestart } from '../phone/reset';
import { signal } from '../phone/signal';
import { standIn, time } from '../phone/standIn';
import type { AddStatusListener, WebShieldModule } from '.';
import { states } from './states';

const profile = remember('webShield', () => ({ status: states.Disconnected }));
/** A state on the way to another, which no restart finds. */
const passing = untilRestart(() => ({ status: undefined as string | undefined, isPolled: false }));
const statusChanged = signal<{ status: string }>();
export const siteBlocked = signal<{ scannedAtInMs: number }>();

function tell(status: string): void {
  if (passing.isPolled) statusChanged.emit({ status });
}

function settle(status: string): void {
  passing.status = undefined;
  profile.change({ status });
  // Told last, so that a listener that asks for the status already gets the settled one.
  tell(status);
}

async function toggle(): Promise<void> {
  // Only Connected counts as on, so a toggle from Reasserting connects.
  const isOn = profile.get().status === states.Connected;
  passing.status = isOn ? states.Disconnecting : states.Connecting;
  tell(passing.status);
  await time(1200);
  // A removal or become during the wait has settled the status and cleared the passing one; this
  // toggle must not overwrite that.
  if (passing.status) settle(isOn ? states.Disconnected : states.Connected);
}

export const WebShield: WebShieldModule = {
  ...states,
  ...standIn('RNWebShield', {
    removeVPNProfile: () => settle(states.Disconnected),
    startLivePolling() {
      passing.isPolled = true;
    },
    getVPNStatus: () => passing.status ?? profile.get().status,
    // Not waited for: the call can end while the shield is still connecting.
    toggleWebShield: () => void toggle(),
  }),
};

export const addWebSheildStatusListener: AddStatusListener = (listener) => ({
  remove: statusChanged.listen(listener),
});

export const controls = {
  /** What happens to the profile outside the app: `phone.webShield.become('Reasserting')` */
  become: (name: keyof typeof states) => settle(states[name]),
  /** Says whether the shield blocked it. */
  visitHarmfulSite(): boolean {
    // Goes by the settled status: a shield still connecting blocks nothing, while one still
    // disconnecting blocks.
    const isBlocked = profile.get().status === states.Connected;
    if (isBlocked) siteBlocked.emit({ scannedAtInMs: Date.now() });
    return isBlocked;
  },
};
