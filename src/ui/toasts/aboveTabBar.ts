import { TabHeight } from '../screen/supportButton';

/** The offset of a toast that leaves the tabs in sight. */
export const aboveTabBar = TabHeight + 8;
