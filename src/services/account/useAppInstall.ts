import { useAppSelector } from '../appStore';
import type { AppInstallRecord } from '../registration/registrationState';

/** The registered install, for screens. */
export const useAppInstall = (): AppInstallRecord | undefined =>
  useAppSelector(({ registration }) => (registration.registered ? registration.appInstall : undefined));
