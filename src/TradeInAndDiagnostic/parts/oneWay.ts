import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { noBackButton } from '@/ui/navigation/noBackButton';

/** Neither a button nor a swipe leads back. */
export const oneWay: NativeStackNavigationOptions = { ...noBackButton, gestureEnabled: false };
