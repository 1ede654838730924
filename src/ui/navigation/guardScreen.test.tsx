/*
 * Mounts three routes through `routeScreens` in a real native stack and checks what is left when
 * one of them throws while it renders. The failed screen gives way to an alert, the crash is
 * reported, a retry draws the screen, and the step back still finds the first one.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { phone } from '@/platform/phone/phone';
import { navigationRef } from '@/services/navigation/navigationRef';
import { allowConsole, press, screen, settled } from '@/testing/app';
import { Portal, PortalHost } from '../portal/Portal';
import { ThemeProvider } from '../theme/ThemeProvider';
import { themes } from '../theme/themes';
import { type RouteGroup, routeScreens } from './routeGroup';

/**
 * Read at each render of `Claim`, so a test can mend the screen between the failure and the retry.
 */
let isBroken: boolean;

function Claim() {
  if (isBroken) throw new Error('No status');
  return <Text>Approved</Text>;
}
const Plan = () => <Text>Plan</Text>;
/**
 * `PortalHost` stands above the navigator, so this route checks that a failure inside a portal
 * ends in the same alert as one in the screen itself.
 */
const Sheet = () => (
  <Portal>
    <Claim />
  </Portal>
);

const Stack = createNativeStackNavigator();
const routes: RouteGroup = [
  { name: 'DashboardScreen', component: Plan },
  { name: 'HomeClaimDetailScreen', component: Claim, options: { title: 'Claim' } },
  { name: 'ClaimTracking', component: Sheet, options: { headerShown: false } },
];

beforeEach(async () => {
  phone.reset();
  isBroken = true;
  allowConsole('No status');
  await render(
    <ThemeProvider theme={themes.soltavi}>
      <PortalHost>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>{routeScreens(Stack, routes)}</Stack.Navigator>
        </NavigationContainer>
      </PortalHost>
    </ThemeProvider>,
  );
});

test.each(['HomeClaimDetailScreen', 'ClaimTracking'])(
  'what can’t be drawn on %s is reported, and leaves all other screens',
  async (name) => {
    await settled(() => navigationRef.navigate(name as never));
    expect(screen.getByRole('alert')).toHaveTextContent('An error occurred');
    // An array must match in length too, so a second report of the same crash would fail here.
    expect(phone.received.crashes).toMatchObject([{ message: 'No status' }]);
    // Must come before the press: the retry renders `Claim` again, which would otherwise throw
    // once more.
    isBroken = false;
    await press('Try Again');
    expect(screen.getByText('Approved')).toBeVisible();
    await settled(() => navigationRef.goBack());
    expect(screen.getByText('Plan')).toBeVisible();
  },
);
