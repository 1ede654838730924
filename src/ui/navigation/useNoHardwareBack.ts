import { useIsFocused } from '@react-navigation/native';
import { useBackListener } from './useBackListener';

/** Android's back button does nothing while the screen is in front. */
export const useNoHardwareBack = (): void => useBackListener(() => true, useIsFocused());
