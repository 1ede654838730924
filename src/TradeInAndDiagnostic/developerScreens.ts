/*
 * Lists two hardware test components as developer screens; only the grouped one sets a title, the
 * other leaves it out.
 */
import type { DevScreen } from '@/ui/dev/devScreen';
import { QBHardwareTests } from './dev/QBHardwareTests';
import { QBHardwareTestsIndividual } from './dev/QBHardwareTestsIndividual';

export const testGroupsScreen: DevScreen = { component: QBHardwareTests, title: 'QB Hardware Tests' };
export const singleTestsScreen: DevScreen = { component: QBHardwareTestsIndividual };
