import { View } from 'react-native';
import { localize } from '../localization/localize';

export const currentDeviceScreenOptions = { title: localize('TITLE')('My Device') };

export function CurrentDeviceScreen() {
  return <View />;
}
