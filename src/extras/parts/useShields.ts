import { isShieldOn, readFileShield, SHIELD } from '@/security/shields';
import { useReadOnFocus } from '@/ui/navigation/useReadOnFocus';

const readAppShield = () => isShieldOn(SHIELD.APP_INSTALL_SHIELD);
const readWebShield = () => isShieldOn(SHIELD.WEB_SHIELD);

/** Which shields of the antivirus protect the phone; each is absent until it has been read. */
export const useShields = () => ({
  app: useReadOnFocus(readAppShield),
  file: useReadOnFocus(readFileShield),
  web: useReadOnFocus(readWebShield),
});
