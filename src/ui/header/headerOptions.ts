import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';

/** The height of a header below the status bar, at the usual text size. */
export const HEIGHT = isIOS ? 44 : 56;

const back = localize('BUTTON')('Back');

interface HeaderColors {
  topInset: number;
  headerTintColor: string;
  headerTitleColor: string;
  navigationBar: string;
}

/**
 * For screens whose header has colours of its own.
 * @offered All headers have the theme’s.
 */
export const headerOptions = ({ screenProps }: { screenProps: HeaderColors }) => ({
  title: '',
  headerTitleStyle: { color: screenProps.headerTitleColor },
  headerTintColor: screenProps.headerTintColor,
  headerShown: true,
  headerBackTitle: back,
  headerStyle: {
    backgroundColor: screenProps.navigationBar,
    borderRadius: 0,
    elevation: 0,
    shadowOpacity: 0,
    height: HEIGHT + screenProps.topInset,
  },
});
