import { BackHandler } from 'react-native';
import { addBackListener } from './phone/back';
import { isSimulated } from './phone/isSimulated';

/** Listeners are asked from the newest to the oldest; the first that answers true keeps the press. */
export type BackListener = () => boolean;

export const hardwareBack = {
  addListener: (listener: BackListener): { remove(): void } =>
    isSimulated ? addBackListener(listener) : BackHandler.addEventListener('hardwareBackPress', listener),
};
