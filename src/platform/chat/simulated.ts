import { received } from '../phone/received';
import { remember } from '../phone/remember';
import { standIn } from '../phone/standIn';
import type { ChatSdk, ChatUser } from '.';

interface ChatState {
  appId: string | null;
  /** Null when nobody is registered; a user without `userId` is anonymous. */
  user: (ChatUser & { userId?: string }) | null;
}

/** The registration outlives a restart; the SDK has to be started again each time. */
export const chatState = remember<ChatState>('chat', () => ({ appId: null, user: null }));

export const RNIntercom: ChatSdk = standIn(
  'RNIntercom',
  {
    initialize(_apiKey: string, appId: string) {
      chatState.change({ appId });
    },
    registerIdentifiedUser: ({ userId }: { userId: string }) => chatState.change({ user: { userId } }),
    registerUnidentifiedUser: () => chatState.change({ user: {} }),
    updateUser(attributes: ChatUser) {
      const { user } = chatState.get();
      if (user) chatState.change({ user: { ...user, ...attributes } });
    },
    logEvent(name: string, metadata: Record<string, unknown>) {
      if (chatState.get().user) received.chat.push({ name, metadata });
    },
    logout: () => chatState.change({ user: null }),
  },
  20,
);

export const controls = {
  /** Whom the service knows. */
  state: chatState.get,
};
