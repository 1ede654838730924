/*
 * Turns a filled-in request form into an API call with the content wanted, the person asking and
 * the device. Registration comes from the app store, and an error ends in the shared failure
 * toast.
 */
import type { ContentDevice } from '@/config/contentItem';
import type { QuenbyContent } from '@/contentSdk/QuenbyContent';
import { useAppSelector } from '@/services/appStore';
import type { RegistrationState } from '@/services/registration/registrationState';
import { useContentApi } from '../contentApi';
import { useSendingFailure } from './sendingFailure';

export type RequestCategory = 'MANUALS' | 'VIDEOS' | 'LIFESTYLE' | 'HOWTO' | 'TROUBLESHOOTING';

interface ContentRequest {
  categories: readonly RequestCategory[];
  comments: string;
  device: ContentDevice;
}

function requestingUser(
  registration: RegistrationState & { registered: true },
): QuenbyContent.RequestingUser {
  // Only the user level carries an id and an email; at other levels both are sent as empty
  // strings.
  const user = registration.level === 'user' ? registration.user : undefined;
  // Keeps the last ten digits, which drops a country code: 15550001234 becomes 5550001234. A
  // missing number becomes an empty string.
  const phone = registration.appInstall.lineNumber?.slice(-10) ?? '';
  return { id: user?.userId ?? '', name: '', email: user?.email ?? '', phone };
}

/** Asks for missing content. Nobody waits for it. */
export function useContentRequest() {
  const api = useContentApi();
  const registration = useAppSelector((state) => state.registration);
  const tellFailure = useSendingFailure('useContentRequest');
  return ({ categories, comments, device: { brand, model } }: ContentRequest): void => {
    // Without a registration there is nobody to ask on behalf of, so the request is dropped
    // silently.
    if (!registration.registered) return;
    api
      ?.request({
        categories: categories.map((key) => (key === 'HOWTO' ? 'HOW_TO' : key)),
        comments: comments.trim(),
      })
      .by(requestingUser(registration))
      .for({ brand, model })
      .catch(tellFailure);
  };
}
