import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { SettingsButton } from './SettingsButton';

const options: NativeStackNavigationOptions = { headerRight: () => <SettingsButton /> };

/** What the stacks of the tabs add to the default options. */
export const useDefaultTabScreenOptions = () => options;
