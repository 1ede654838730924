/*
 * Plays the vendor's support SDK with dialogs and a session screen of the simulated phone. A
 * feature is open to use only after a successful initialize and while the vendor offers its
 * channel. Starting one then passes the checks, asks for consent if the screen is to be shared,
 * and opens the session. Events about terms and sessions go to the listeners, which a restart
 * forgets along with the readiness.
 */
import { isInBuild } from '../availability';
import { facts } from '../phone/facts';
import { remember } from '../phone/remember';
import { untilRestart } from '../phone/reset';
import { onTop, open, type SupportSession, show } from '../phone/screen';
import { standIn } from '../phone/standIn';
import type { RemoteSupportSdk, SupportEvent } from '.';

type Channel = SupportSession['channel'];

const offered = remember('remoteSupport', () => ({ call: true, chat: true, remoteSupport: true }));
const sdk = untilRestart(() => ({ isReady: false, listeners: [] as ((event: SupportEvent) => void)[] }));

function emit(event: SupportEvent): void {
  // Goes over a copy, so a listener may add or remove listeners while it is called.
  for (const listener of [...sdk.listeners]) listener(event);
}

async function askToShare(what: 'Camera' | 'Screen'): Promise<boolean> {
  const { button } = await show('dialog', {
    title: `${what} sharing terms`,
    message: `The analyst sees your ${what.toLowerCase()} until you stop sharing. Nothing is recorded.`,
    buttons: [{ text: 'Decline', style: 'cancel' }, { text: 'Agree' }],
  });
  // Buttons count from 0, so 1 is Agree; any other answer is a refusal.
  const isAgreed = button === 1;
  emit({
    name: 'Logmein terms button tapped',
    extras: { Action: isAgreed ? 'Agree' : 'Decline', Which: `${what} share` },
  });
  return isAgreed;
}

const isOffered = (channel: Channel) => sdk.isReady && offered.get()[channel];

const feature = (channel: Channel) =>
  standIn(
    `QuenbySupport.${channel}`,
    {
      isEnabled: () => isOffered(channel),
      async start(email?: string, phoneNumber?: string) {
        if (!isOffered(channel)) throw new Error('This kind of support is not offered');
        if (facts.get().network === 'none') throw new Error('There is no connection');
        // A session already on top stays as it is: the call succeeds, with no second session and
        // no event.
        if (onTop('supportSession')) return;
        // A refusal also settles without an error. Listeners have heard of the tapped terms but
        // get no session events.
        if (channel === 'remoteSupport' && !(await askToShare('Screen'))) return;
        const extras = { Which: channel };
        emit({ name: 'Support session started', extras });
        // The start settles once the session is open; the callback tells of its end later.
        open('supportSession', { channel, email, phoneNumber, askToShare }, () =>
          emit({ name: 'Support session ended', extras }),
        );
      },
    },
    10,
  );

export const QuenbySupport: RemoteSupportSdk = {
  ...standIn(
    'QuenbySupport',
    {
      initialize({ apiKey }: { apiKey: string }) {
        // Worked out anew at each call, so a later call with a refused key takes the readiness
        // away again.
        sdk.isReady = isInBuild('RNQuenbySupport') && apiKey !== 'revoked';
        return sdk.isReady;
      },
    },
    10,
  ),
  addEventListener: (listener) => void sdk.listeners.push(listener),
  // Empties the array in place, as the shared state keeps the same one.
  removeAllEventListeners: () => void sdk.listeners.splice(0),
  features: { call: feature('call'), chat: feature('chat'), remoteSupport: feature('remoteSupport') },
};

export const controls = {
  /** What the vendor offers: `offer({ call: false })` */
  offer: offered.change,
  /** As the user does during a session; the terms come up as a dialog. */
  share: askToShare,
  endSession: () => onTop('supportSession')?.close(undefined),
  emit,
  isReady: () => sdk.isReady,
};
