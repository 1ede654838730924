import { HeaderBackButton } from '@react-navigation/elements';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { notYetBuilt } from '@/ui/navigation/notYetBuilt';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { InfoButton } from './InfoButton';
import { handleNavigationBack } from './pages/handleNavigationBack';

const title = localize('TITLE');

const options: NativeStackNavigationOptions = {
  headerBackTitle: localize('BUTTON')('Back'),
  headerRight: () => <InfoButton />,
};

/** Claims of the phone product. */
export const ClaimsStack: RouteGroup = [
  {
    name: 'ClaimsPrimer',
    component: lazyScreen(() => import('./filing/ClaimsPrimer'), 'ClaimsPrimer'),
    options: { ...options, title: title('File or Track') },
  },
  {
    name: 'ClaimsScreen',
    component: lazyScreen(() => import('./filing/ClaimsScreen'), 'ClaimsScreen'),
    options: ({ navigation, route }) => ({
      ...options,
      title: title('File a Claim'),
      gestureEnabled: false,
      headerLeft: (look) => (
        <HeaderBackButton {...look} onPress={() => handleNavigationBack(navigation, route)} />
      ),
    }),
  },
  {
    name: 'ClaimTracking',
    component: lazyScreen(() => import('./pages/ClaimTracking'), 'ClaimTracking'),
    options: { ...options, title: title('Continue Claim') },
  },
  ...notYetBuilt('ClaimsStack'),
];
