import Constants from 'expo-constants';
import { type Action, addListener, initial } from 'expo-quick-actions';

// A phone tells a tap on a shortcut apart from links; the app hears both as links.

const linkOf = ({ id }: Action) => `${Constants.expoConfig?.scheme}://shortcuts/${id}`;

export const launchingShortcut = (): string | null => (initial ? linkOf(initial) : null);

export const onShortcut = (listener: (url: string) => void): { remove(): void } =>
  addListener((action) => listener(linkOf(action)));
