// @system android
import { useState } from 'react';
import { Button } from 'react-native';
import { processCheckinCommand } from '@/diagnostics/checkin';
import { deviceDiagnosticsEvents } from '@/diagnostics/deviceDiagnosticsEvents';
import { phone } from '@/platform/phone/phone';
import { navigationRef } from '@/services/navigation/navigationRef';
import {
  answer,
  currentRoute,
  draw,
  fireEvent,
  goBack,
  openApp,
  press,
  screen,
  servers,
  settled,
  startApp,
  tracked,
} from '@/testing/app';
import { DeviceSupportModal } from './DeviceSupportModal';
import { LiveTechSupportCard } from './LiveTechSupportCard';
import { fileClaimListContent } from './listContents';

// Resolves to true at once, so the tests can count check-ins without running one.
jest.mock('@/diagnostics/checkin', () => ({ processCheckinCommand: jest.fn(async () => true) }));
/**
 * Jest moves jest.mock above the imports and lets a factory use outer variables only if their
 * names begin with "mock". The value is read when a WebView renders, by which time it is set.
 */
const mockPageBack = jest.fn();
jest.mock('@/platform/WebView', () => {
  // The factory can't use the imports at the top, so it requires what it needs itself.
  const { createElement, useImperativeHandle } = require('react');
  return {
    // The ref is taken out and the other props go onto a plain View, where the tests find the
    // testID, read the source and fire events.
    WebView({ ref, ...props }: { ref: unknown }) {
      useImperativeHandle(ref, () => ({ goBack: mockPageBack }));
      return createElement('View', props);
    },
  };
});
// The mock is shared by the whole module, so calls from one test would be counted in the next.
// mockClear forgets the calls but keeps the implementation.
beforeEach(() => jest.mocked(processCheckinCommand).mockClear());

/**
 * The tests below expect buttons that work for the first number, opening hours for the second, and
 * neither hours nor live help for the third.
 */
const [open, closed, silent] = ['2025550143', '2025550130', '2025550131'];
const button = (name: string) => screen.getByRole('button', { name });

/**
 * Owns the visible state as a real screen would. The testID is 'idle' only while the dialog is
 * hidden, so press('idle') both proves that onDismiss has run and opens the dialog again.
 */
function Caller() {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <Button title="Help" testID={visible ? 'waiting' : 'idle'} onPress={() => setVisible(true)} />
      <DeviceSupportModal
        visible={visible}
        openListProps={fileClaimListContent('black')}
        onDismiss={() => setVisible(false)}
      />
    </>
  );
}

describe('the dialog', () => {
  test('closes when a call starts, and asks anew at the next showing', async () => {
    await draw(<Caller />, { registered: true });
    await press('Help');
    expect(screen.getByText('Filing a Claim is Easy')).toBeOnTheScreen();
    await press('Call');
    expect(phone.showing).toMatchObject({ channel: 'call' });
    await press('idle');
    // One request for each of the two showings, so the answer to the first isn't reused.
    expect(servers.sent('/availability/state')).toHaveLength(2);
  });

  test.each([
    [closed, true],
    [silent, false],
  ])('for %s says that help will be back; with hours: %s', async (phoneNumber, hasHours) => {
    await draw(<Caller />, { phoneNumber });
    await press('Help');
    expect(screen.getByText('Live help will be back soon.')).toBeOnTheScreen();
    // Both cases show the note; only the number with known hours adds the list of days.
    expect(screen.queryByText(/Mon-Fri: /) !== null).toBe(hasHours);
    expect(button('Chat')).toBeDisabled();
  });

  test('the hours alone close nothing', async () => {
    await startApp({ registered: true });
    // Held before drawing, so that the state is still unanswered when the dialog opens while other
    // requests go through.
    const release = servers.hold('/availability/state');
    await draw(<Caller />);
    await press('Help');
    // Until the state is known, having the hours must not count as being closed.
    expect(screen.queryByText('Live help will be back soon.')).toBeNull();
    await settled(release);
    expect(screen.getByText('Filing a Claim is Easy')).toBeOnTheScreen();
  });

  test('only its close button is reported as a dismissal', async () => {
    await draw(<Caller />, { registered: true });
    await press('Help');
    // The system's back button closes the dialog too, but leaves no event behind. The press on
    // 'idle' then shows that it did close.
    await settled(phone.pressBack);
    expect(tracked('Escalation screen dismissed')).toEqual([]);
    await press('idle');
    await press('Close');
    expect(tracked('Escalation screen dismissed')).toHaveLength(1);
  });
});

describe('the card', () => {
  test.each([
    [open, { isEnabled: true, hours: false, offline: false }],
    [closed, { isEnabled: false, hours: true, offline: false }],
    [silent, { isEnabled: false, hours: false, offline: true }],
  ])('for %s shows %j', async (phoneNumber, shown) => {
    await draw(<LiveTechSupportCard />, { phoneNumber });
    // Gathered into one object, so a failure shows all three findings together.
    expect({
      isEnabled: !button('Call').props.accessibilityState.disabled,
      hours: screen.queryByText('Hours of Operation') !== null,
      offline: screen.queryByText('Tech support is currently offline') !== null,
    }).toEqual(shown);
  });

  test('says nothing of being closed before it has asked', async () => {
    await startApp({ registered: true });
    const release = servers.hold('/availability');
    await draw(<LiveTechSupportCard />);
    // Covers both notices at once: while the answer is held the button is disabled, but no reason
    // is given.
    expect(screen.queryByText(/offline|Hours of Operation/)).toBeNull();
    expect(button('Call')).toBeDisabled();
    await settled(release);
    expect(button('Call')).toBeEnabled();
  });

  test('offers only what the SDK offers', async () => {
    await startApp({ registered: true });
    // Withdraws the call alone. Its button must then be missing and not merely disabled, which is
    // how Buttons treats a channel that isn't 'enabled'.
    phone.remoteSupport.offer({ call: false });
    await draw(<LiveTechSupportCard />);
    expect(screen.queryByText('Call')).toBeNull();
    expect(button('Chat')).toBeEnabled();
  });

  test('a call that fails names another way, and only one that starts is an escalation', async () => {
    await draw(<LiveTechSupportCard />, { registered: true });
    // Set up before the first attempt, so the calls it lists cover both the failed and the
    // successful one.
    const collect = jest.spyOn(deviceDiagnosticsEvents, 'collectDeviceEvent');
    phone.fail('QuenbySupport.call.start', new Error('Busy'));
    await press('Call');
    // The dots in the pattern accept any single character between the groups of digits.
    expect(phone.showing).toMatchObject({
      title: 'Unable to Call Live Help',
      message: expect.stringMatching(/\(202\).555.0170/),
    });
    expect(processCheckinCommand).not.toHaveBeenCalled();

    await answer('OK');
    await press('Call');
    // The arrays must match in length, so this means exactly one event from two attempts: the
    // failed call added none.
    expect(collect.mock.calls).toMatchObject([[{ type: 'EscalationEvent', extras: { locale: 'en' } }]]);
    expect(processCheckinCommand).toHaveBeenCalledTimes(1);
  });

  test('a chat that can’t start says so', async () => {
    await draw(<LiveTechSupportCard />, { registered: true });
    phone.fail('QuenbySupport.chat.start', new Error('Busy'));
    await press('Chat');
    expect(phone.showing).toMatchObject({ title: 'Unable to Connect' });
  });

  test.each([
    [{ phoneNumber: '12025550143' }, { email: undefined, phoneNumber: '2025550143' }],
    [{ account: 'cora@example.com' }, { email: 'cora@example.com', phoneNumber: '2025550103' }],
  ])('a chat of %j tells the analyst %j', async (user, told) => {
    await draw(<LiveTechSupportCard />, user);
    await press('Chat');
    // The first user's number loses its leading 1, from 12025550143 to 2025550143, and has no
    // email. The second is known by account, and both email and number are passed on.
    expect(phone.showing).toMatchObject({ channel: 'chat', ...told });
    expect(processCheckinCommand).toHaveBeenCalledTimes(1);
  });
});

describe('the appointment page', () => {
  // Looked up anew at each use, since the page is replaced after an error and a retry.
  const page = () => screen.getByTestId('appointment-page');
  // The event name leads to the matching handler, so 'navigationStateChange' calls
  // onNavigationStateChange.
  const raise = (event: string, data: object) => settled(() => fireEvent(page(), event, data));
  async function openPage() {
    await openApp({ registered: true, route: 'TechSupportStackNavigator' });
    await press('Schedule a session');
  }

  test('can be tried again after a failed load', async () => {
    await openPage();
    await raise('error', { nativeEvent: { code: -2 } });
    await press('Retry');
    expect(page().props.source.uri).toContain('appointments/book');
  });

  test('keeps a step back for the page’s own history, but lets a link leave', async () => {
    await openPage();
    await raise('navigationStateChange', { canGoBack: true });
    // The mocked goBack reports no new page state, so canGoBack stays true for the next step as
    // well.
    await goBack();
    expect(mockPageBack).toHaveBeenCalledTimes(1);
    expect(currentRoute().name).toBe('TechSupportWebView');

    // POP_TO isn't a step back, so it must get through although the page still has a history.
    await settled(() => navigationRef.dispatch({ type: 'POP_TO', payload: { name: 'DefaultTabNavigator' } }));
    expect(currentRoute().name).toBe('DashboardScreen');
  });
});

test('the settings start a remote session, after the terms', async () => {
  await openApp({ registered: true, route: 'SettingsStackNavigator' });
  await press(/Remote Support/);
  await answer('Agree');
  expect(phone.showing).toMatchObject({ channel: 'remoteSupport' });
  // Agreeing once must record one consent; a second listener on the SDK would send it twice.
  expect(servers.sent('recordElectiveConsent')).toHaveLength(1);
});
