import type { Notification, NotificationTaskPayload } from 'expo-notifications';
import type { PushMessage } from '.';

type Data = PushMessage['data'];

export const isPush = ({ request: { trigger } }: Notification): boolean =>
  trigger !== null && 'type' in trigger && trigger.type === 'push';

const tapOf = ({ request, date }: Notification) => `${request.identifier} ${date}`;
const taps: Partial<Record<'asked' | 'told', string>> = {};

/**
 * The tap that starts the app can be asked for, and is told to the listeners as well. Whichever comes first counts; all
 * listeners are one way.
 */
export function isNewTap(notice: Notification, way: keyof typeof taps): boolean {
  const tap = tapOf(notice);
  if (taps[way === 'asked' ? 'told' : 'asked'] === tap) return false;
  taps[way] = tap;
  return true;
}

/** What the sender put in, without the systems' own entries. */
function sentData({ aps: _aps, dataString: _dataString, ...data }: Record<string, unknown>): Data {
  return data as Data;
}

/** The content's `data` is only what stands under the key "body", where the message has one. */
export function messageOf({ request: { identifier, content, trigger } }: Notification): PushMessage {
  const push = trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;
  const { title, body } = content;
  return {
    // A sender's tag takes the place of the id in the notice.
    messageId: push?.remoteMessage?.messageId ?? identifier,
    data: sentData(push?.remoteMessage?.data ?? push?.payload ?? content.data ?? {}),
    notification: title || body ? { title: title ?? undefined, body: body ?? undefined } : undefined,
  };
}

/** Android names it here as well, though the library doesn't say so. */
type WithId = { messageId?: string };

/** Nothing for a tap, which the task hears of too. */
export function messageOfTask(payload: NotificationTaskPayload & WithId): PushMessage | undefined {
  if ('actionIdentifier' in payload) return undefined;
  return {
    messageId: payload.messageId,
    data: sentData(payload.data ?? {}),
    notification: payload.notification ?? undefined,
  };
}

/** The data of the app's own notices comes back wrapped; that of an iPhone's backup is given so already. */
export function openedLocalNotice({ request }: Notification): { data: Record<string, unknown> } {
  const { data } = request.content;
  return { data: data?.notification || data?.notificationId ? data : { notification: { data } } };
}
