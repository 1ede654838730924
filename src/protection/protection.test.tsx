/*
 * Drives the plan's screens through a whole app with simulated servers and a simulated phone. A
 * test sets up the customer and the route, presses what a user would press, and then reads the
 * screen, the tracked events or the addresses that the phone was asked to open. The host name and
 * the home edition's instructions are checked by calling their functions directly, and the card is
 * drawn alone.
 */
import type { PolicyDocument, StandardPolicy } from '@/config/routes/plan';
import { phone } from '@/platform/phone/phone';
import {
  changeTenant,
  currentRoute,
  draw,
  goBack,
  openApp,
  press,
  screen,
  servers,
  settled,
  startApp,
  tracked,
} from '@/testing/app';
import { getCancelCoverageInstructions } from './getCancelCoverageInstructions';
import { getHostName } from './notEnrolled/useDocumentsAddress';
import { ProtectionCard } from './plan/ProtectionCard';

const fee = { amount: null, description: null, disclaimers: null };
/**
 * Holds the three cases that the cards must tell apart: a complete fee, an empty entry, and a fee
 * without a price.
 */
const policy = {
  __typename: 'StandardPolicy',
  name: 'Gold Plan',
  policyDocuments: null,
  policyFaq: null,
  deductibles: [
    { ...fee, type: 'SCREEN_DAMAGE', friendlyName: 'Glass', subheader: '$29', disclaimers: ['Once a year.'] },
    null,
    { ...fee, type: 'FLOOD', friendlyName: 'Flood', subheader: null },
  ],
} as StandardPolicy;

test('only complete fees get a card, and the details show them all', async () => {
  await openApp({ registered: true, route: 'ProtectionScreen', params: { policy } });
  // The route names no model, so the sentence falls back to the word "device".
  expect(screen.getByText('has your device covered')).toBeOnTheScreen();
  expect(screen.queryByText('Flood')).toBeNull();
  await press('Glass');
  expect(tracked('Fee tapped')).toMatchObject([{ extras: { Name: 'Glass' } }]);
  expect(screen.getByText('Flood')).toBeOnTheScreen();
  expect(screen.getByText('Once a year.')).toBeOnTheScreen();
});

test('a static policy beats the one of the route', async () => {
  // This carrier brings a static policy. If the route's plan won, its fee and the title above the
  // links would show.
  await openApp({ registered: true, carrier: 'Jandori', route: 'ProtectionScreen', params: { policy } });
  expect(screen.getByText("You're covered with device protection")).toBeOnTheScreen();
  expect(screen.queryByText(/Glass|More Information/)).toBeNull();
  await press('Coverage Documents');
  expect(tracked('More info tapped')).toMatchObject([{ extras: { Which: 'Coverage Doc' } }]);
  expect(phone.received.opened).toEqual([expect.stringMatching(/articles\/coverage$/)]);
});

test('the documents row follows the gateway, not the route, and may come later', async () => {
  await startApp({ registered: true });
  // Holding the answer back separates the two sources: the route's policy already draws the
  // screen, while the hook behind the documents row still knows no plan.
  const release = servers.hold('protectionInfo');
  await openApp({ route: 'ProtectionScreen', params: { policy } });
  expect(screen.queryByTestId('coverage-doc-item')).toBeNull();
  await settled(release);
  await press('Coverage Documents');
  expect(screen.getByText('Coverage Summary')).toBeOnTheScreen();
});

test('documents stand newest first, and open in the viewer with their whole address', async () => {
  // Stands in the wrong order on purpose, and is frozen so that sorting it in place would throw
  // instead of quietly reordering the caller's list.
  const coverageDocs = Object.freeze([
    { documentName: 'Undated', date: '', documentUrl: null },
    { documentName: 'Old', date: '12/01/2023', documentUrl: 'https://d.example/a b.pdf?x=1&y=%20+#2' },
    { documentName: 'New', date: '6/30/2024', documentUrl: null },
  ]) as PolicyDocument[];
  await openApp({ registered: true, route: 'CoverageDocumentsScreen', params: { coverageDocs } });
  const rows = screen.getAllByTestId('list-item');
  for (const [index, text] of ['NewJun. 30, 2024', 'OldDec. 1, 2023', 'Undated'].entries()) {
    expect(rows[index]).toHaveTextContent(text);
  }
  // This document has no address, so its tap is tracked but opens nothing: two events below, yet
  // one opened page.
  await press('Undated');
  await press('Old');
  expect(tracked('Coverage document tapped').map(({ extras }) => extras?.Position)).toEqual([2, 1]);
  // The document's address is itself a parameter of the viewer, so `&`, `+` and `#` must be
  // escaped or they would cut it short or change it. The blank becomes `%20`, while the `%20` that
  // was already there becomes `%2520`, and so survives one decoding.
  expect(phone.received.opened.map((url) => url.split('document-viewer')[1])).toEqual([
    '?embedded=true&url=https://d.example/a%20b.pdf?x=1%26y=%2520%2B%232',
  ]);

  // The rating has to wait until the user has closed the document.
  expect(tracked('In app rating displayed')).toEqual([]);
  await settled(() => phone.inAppBrowser.close());
  expect(tracked('In app rating displayed')).toMatchObject([
    { extras: { 'Source event': 'Policy document viewed' } },
  ]);
});

test('a customer without a plan is told where the documents are meanwhile', async () => {
  changeTenant({ supportEmail: 'help@care.example' });
  await openApp({ phoneNumber: '2025550104' });
  await press('View Your Plan');
  expect(screen.getByText(/deductible information are on their way/)).toBeOnTheScreen();
  await press('help@care.example');
  expect(phone.received.opened).toEqual(['mailto:help@care.example']);
});

test.each([
  ['https://www.claims.www.example/a?b=c', 'claims.www.example'],
  ['no address', ''],
])('the link to %s reads “%s”', (address, name) => expect(getHostName(address)).toBe(name));

test('a plan that could not be loaded is not called missing, and opens once it has come', async () => {
  await startApp({ registered: true });
  // Cut off before the app opens, so that the first load already fails; the long wait further down
  // gives it time to end in an error.
  servers.cutOff.add('protectionInfo');
  await openApp();
  await press('View Your Plan');
  await screen.findByText('Try Again', {}, { timeout: 8000 });
  expect(screen.queryByText(/on their way/)).toBeNull();
  servers.cutOff.delete('protectionInfo');
  await press('Try Again');
  expect(currentRoute().name).toBe('ProtectionScreen');
  // Leads to the dashboard and not to the screen with the error, which shows that the plan took
  // that screen's place.
  await goBack();
  expect(currentRoute().name).toBe('DashboardScreen');
});

test('the card tells since when the phone is covered', async () => {
  const navigate = jest.fn();
  await draw(<ProtectionCard navigation={{ navigate }} />, { registered: true });
  // Accepts two days because the date is written in local time, and one instant can fall on either
  // of them, depending on the time zone.
  await press(/^Covered since 03\/1[45]\/21$/);
  expect(navigate).toHaveBeenCalledWith(
    'ProtectionScreen',
    expect.objectContaining({ policy: expect.anything() }),
  );
});

describe('cancelling the plan', () => {
  const route = { via: 'SettingsStackNavigator', route: 'CancelPlanScreen' } as const;

  test('leads to the documents, and back', async () => {
    await openApp({ registered: true, ...route });
    await press('review your protection documents');
    expect(screen.getByText('Terms and Conditions')).toBeOnTheScreen();
    await goBack();
    expect(currentRoute().name).toBe('CancelPlanScreen');
  });

  test('has no link without a plan, nor in the home edition', async () => {
    await openApp({ phoneNumber: '2025550104', ...route });
    expect(
      screen.getByText('To cancel your plan, you will need to review your protection documents.'),
    ).toBeOnTheScreen();
    // A plain string has to match a whole text, so the phrase within the sentence above does not
    // count; a link's own text would.
    expect(screen.queryByText('review your protection documents')).toBeNull();
    const actionableProps = { maybeAction: jest.fn(), actionableBody: { text: 'a b', substring: 'b' } };
    // An action is on offer here, so it is the edition alone that takes the link away.
    expect(
      getCancelCoverageInstructions({ actionableProps, whiteLabelKey: 'qb_home' }).touchableProps,
    ).toBeUndefined();
  });
});
