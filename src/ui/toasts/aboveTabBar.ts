import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { inset, radius } from '../fab/measures';
import { TabHeight } from '../screen/supportButton';

/** The offset of a toast that leaves the tabs in sight. */
const aboveTabBar = TabHeight + 8;

/** The offset of a toast that leaves the support button over the tabs in sight, too. */
export const aboveSupportButton = aboveTabBar + inset + 2 * radius;

/** For a page without that button, which opens in a tab and also over the tabs. */
export const useAboveTabBar = (): number =>
  useContext(BottomTabBarHeightContext) === undefined ? 0 : aboveTabBar;
