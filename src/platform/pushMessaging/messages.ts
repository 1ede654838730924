import type { Notification, NotificationTaskPayload } from 'expo-notifications';
import type { PushMessage } from '.';

type Data = PushMessage['data'];

export const isPush = ({ request: { trigger } }: Notification): boolean =>
  trigger !== null && 'type' in trigger && trigger.type === 'push';

/** What the sender put in, without the systems' own entries. */
function sentData({ aps: _aps, dataString: _dataString, ...data }: Record<string, unknown>): Data {
  return data as Data;
}

/** The content's `data` is only what stands under the key "body", where the message has one. */
export function messageOf({ request: { identifier, content, trigger } }: Notification): PushMessage {
  const push = trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;
  const { title, body } = content;
  return {
    messageId: identifier,
    data: sentData(push?.remoteMessage?.data ?? push?.payload ?? content.data ?? {}),
    notification: title || body ? { title: title ?? undefined, body: body ?? undefined } : undefined,
  };
}

/** Nothing for a tap, which the task hears of too. */
export function messageOfTask(payload: NotificationTaskPayload): PushMessage | undefined {
  if ('actionIdentifier' in payload) return undefined;
  return { data: sentData(payload.data ?? {}), notification: payload.notification ?? undefined };
}

/** The data of the app's own notices comes back wrapped; that of an iPhone's backup is given so already. */
export function openedLocalNotice({ request }: Notification): { data: Record<string, unknown> } {
  const { data } = request.content;
  return { data: data?.notification || data?.notificationId ? data : { notification: { data } } };
}
