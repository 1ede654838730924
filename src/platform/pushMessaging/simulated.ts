/*
 * Plays the push service, the home screen's notices and the iPhone's registration inside the
 * simulated phone. A message given to the controls goes to the foreground listeners, or else
 * becomes a notice and runs the background task or handler. Tapping a notice takes it from the
 * tray, brings the app forward and tells the listeners. The tray and the handler last until a
 * restart, while the tokens are remembered apart from them.
 */
import { backgroundTaskNamed } from '../backgroundTasks/simulated';
import { isAndroid } from '../operatingSystem';
import { requestPermission, statusOf } from '../permissions/simulatedGrants';
import { randomId } from '../phone/facts';
import { launch } from '../phone/launch';
import { presence, returnToApp } from '../phone/presence';
import { remember } from '../phone/remember';
import { untilRestart } from '../phone/reset';
import { type Listener, signal } from '../phone/signal';
import { standIn, time } from '../phone/standIn';
import type { PushMessage, PushMessaging, PushRegistration } from '.';
import { backgroundMessageTaskName } from './backgroundTaskName';
import { permissionNumber } from './permissionNumber';

const tokens = remember('push', () => ({ token: randomId(), deviceToken: randomId() }));
const background = untilRestart((): { handler?: (message: PushMessage) => Promise<unknown> } => ({}));

const arrived = signal<PushMessage>();
const tokenRenewed = signal<string>();
const registered = signal<string>();
const registrationFailed = signal<Error>();

/** Notices that wait on the home screen for a tap. */
export const tray = untilRestart(() => ({ notices: [] as PushMessage[] }));
export const noticesChanged = signal<void>();
export const noticeOpened = signal<PushMessage>();

export function showNotice(notice: PushMessage): void {
  // Any other status, 'limited' included, drops the notice without an error.
  if (statusOf('notifications') !== 'granted') return;
  tray.notices.push(notice);
  noticesChanged.emit();
}

export function openNotice(notice: PushMessage): void {
  // Notices are compared by identity, so an equal message that came separately stays in the tray.
  tray.notices = tray.notices.filter((waiting) => waiting !== notice);
  // The app comes to the front first, so listeners already find it active.
  returnToApp();
  noticeOpened.emit(notice);
}

/** An iPhone that may show notices tells its device token a moment after each start, and after the permission. */
async function register(): Promise<void> {
  await time(200);
  // The status is read after the wait, so a permission changed in the meantime counts.
  if (!isAndroid && statusOf('notifications') === 'granted') registered.emit(tokens.get().deviceToken);
}

async function allowNotices(): Promise<boolean> {
  const isGranted = (await requestPermission('notifications')) === 'granted';
  // Not awaited: the answer about the permission comes before the token does.
  if (isGranted) void register();
  return isGranted;
}

const hasPermission = () => permissionNumber[statusOf('notifications')];

export const pushMessaging: PushMessaging = {
  ...standIn(
    'pushMessaging',
    {
      getToken: () => tokens.get().token,
      getInitialNotification() {
        // The notice is handed out once; a second call gets null.
        const { notice } = launch;
        launch.notice = null;
        return notice;
      },
      // The boolean is ignored and the status read afresh, so a refusal can still be told as -1 or
      // 0.
      requestPermission: () => allowNotices().then(hasPermission),
      hasPermission,
    },
    30,
  ),
  onTokenRefresh: tokenRenewed.listen,
  onMessage: arrived.listen,
  onNotificationOpenedApp: noticeOpened.listen,
  setBackgroundMessageHandler(handler) {
    background.handler = handler;
  },
};

export const pushRegistration: PushRegistration = {
  addListener(event: 'register' | 'registrationError', listener: Listener<never>) {
    if (event === 'registrationError')
      return { remove: registrationFailed.listen(listener as Listener<Error>) };
    // The registration waits before it tells the token, so the listener added on the next line
    // hears it.
    void register();
    return { remove: registered.listen(listener as Listener<string>) };
  },
  async requestPermissions() {
    const isAllowed = await allowNotices();
    return { alert: isAllowed, badge: isAllowed, sound: isAllowed };
  },
};

export const controls = {
  /** A message comes in: to the app when it is in front, else to its background task or handler and as a notice. */
  async receive(message: PushMessage): Promise<void> {
    // In front, the message makes no notice and the background handler stays out of it.
    if (presence.current() === 'active') return arrived.emit(message);
    if (message.notification) showNotice(message);
    // The named task wins over the handler, and with neither the message ends here. Awaiting lets
    // the caller know when the work is done.
    await (backgroundTaskNamed<PushMessage>(backgroundMessageTaskName) ?? background.handler)?.(message);
  },
  notices: (): readonly PushMessage[] => tray.notices,
  openNotice,
  renewToken(): void {
    // The token is stored before it is told, so a listener that calls getToken gets the new one.
    tokens.change({ token: randomId() });
    tokenRenewed.emit(tokens.get().token);
  },
  failRegistration: registrationFailed.emit,
};
