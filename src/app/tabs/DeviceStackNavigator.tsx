/*
 * Renders the stack of the one-device tab, opening at PostRegistrationScreen. The route list is
 * exported too, because hasScreen and the tab's preloading search it without rendering.
 */
import { ElectronicConsentStack } from '@/Registration/ElectronicConsentStack';
import { PasswordResetStack } from '@/Registration/PasswordResetStack';
import { DevMenuScreen } from '../dev/DevMenuScreen';
import { deviceGroups } from './deviceGroups';
import { TabStack } from './tabStack';

export const groups = [...deviceGroups, PasswordResetStack, DevMenuScreen, ElectronicConsentStack];

export const DeviceStackNavigator = () => <TabStack initialRoute="PostRegistrationScreen" groups={groups} />;
