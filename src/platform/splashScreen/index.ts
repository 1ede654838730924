import { hide, preventAutoHideAsync } from 'expo-splash-screen';

// It stays until the app says that it is ready.
void preventAutoHideAsync();

export const splashScreen = { hide: (): void => hide() };
