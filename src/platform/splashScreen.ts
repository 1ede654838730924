import { isSimulated } from './phone/isSimulated';

const splash = isSimulated
  ? undefined
  : (require('expo-splash-screen') as typeof import('expo-splash-screen'));

// It stays until the app says that it is ready.
void splash?.preventAutoHideAsync();

export const splashScreen = {
  hide: (): void => splash?.hide(),
};
