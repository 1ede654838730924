/*
 * Chooses the button of the system once, as the module loads, so the component type stays the same
 * from render to render.
 */
import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { isIOS } from '@/platform/operatingSystem';
import { QBButtonAndroid } from './QBButtonAndroid';
import { QBButtonIOS } from './QBButtonIOS';

/**
 * Both buttons are used through these props, so a change here concerns each of them.
 */
export interface QBButtonProps {
  title: string;
  onPress: () => void;
  type?: 'light' | 'dark' | 'light-secondary' | 'dark-secondary';
  /** iPhones show a drawn icon, Android a named one. */
  icon?: ReactElement | 'launch';
  style?: StyleProp<ViewStyle>;
  testID?: string;
  disabled?: boolean;
}

export const QBButton = isIOS ? QBButtonIOS : QBButtonAndroid;
