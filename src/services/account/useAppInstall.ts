import { useAppSelector } from '../appStore';
import type { AppInstallRecord, RegisteredUser } from '../registration/registrationState';

/** The registered install, for screens. */
export const useAppInstall = (): AppInstallRecord | undefined =>
  useAppSelector(({ registration }) => (registration.registered ? registration.appInstall : undefined));

/** Absent where nobody is signed in with an account. */
export const useSignedInUser = (): RegisteredUser | undefined =>
  useAppSelector(({ registration }) =>
    registration.registered && registration.level === 'user' ? registration.user : undefined,
  );
