import { BackHandler } from 'react-native';

/** Listeners are asked from the newest to the oldest; the first that answers true keeps the press. */
export type BackListener = () => boolean;

export const hardwareBack = {
  addListener: (listener: BackListener): { remove(): void } =>
    BackHandler.addEventListener('hardwareBackPress', listener),
};
