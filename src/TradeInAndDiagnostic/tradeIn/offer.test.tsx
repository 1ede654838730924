// @tenant brelvin @system android

import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { phone } from '@/platform/phone/phone';
import { navigationRef } from '@/services/navigation/navigationRef';
import { storeValue } from '@/services/storage/storedValues';
import {
  currentRoute,
  goBack,
  goTo,
  pass,
  press,
  screen,
  servers,
  settled,
  tracked,
  type,
} from '@/testing/app';
import { assess, getOffer, ordinaryImei, restart } from '@/testing/tradeIn';
import * as hardwareTests from '../hardwareTests';
import { readProgress } from './progress';

/**
 * Closing the in-app browser lets the app carry on, so the wait for pending work is part of the
 * step.
 */
const closePage = () => settled(() => phone.inAppBrowser.close());

/**
 * Leaves the flow at the return method, with the offer made but not accepted. Without a number the
 * helper's default device is used.
 */
async function reachReturnMethod(number?: string) {
  await getOffer({ number });
  await press('Proceed With Offer');
  await press('Continue');
}

/**
 * The tick has to come first, as the accept button is disabled without it.
 */
async function accept() {
  await press(screen.getByRole('checkbox'));
  await press('Complete & Accept Offer');
}

/**
 * No reason is picked before Submit, so the preselected one is sent.
 */
async function decline() {
  await press('Decline Offer');
  await press('Yes');
  await press('Submit');
}

describe('a restart', () => {
  test('reopens the summary, also when the tests can’t be started', async () => {
    await assess();
    // The failure is set up after the assessment and before the restart, so only the reopened app
    // meets it.
    jest.spyOn(hardwareTests, 'initialize').mockRejectedValue(new Error('No SDK'));
    await restart();
    expect(screen.getByText('Touch Screen Test')).toBeOnTheScreen();
  });

  test.each([
    [ordinaryImei, '$400'],
    ['351000120000000', '$0'],
    ['351000130000008', '$0.5'],
    ['351000140000006', '$400'],
  ])('reopens the offer for %s without making another', async (number, amount) => {
    await getOffer({ number });
    await restart();
    for (const text of [amount, 'Lumen 5', number]) expect(screen.getByText(text)).toBeOnTheScreen();
    // The reopened offer is the root of the navigation, so nothing earlier can be returned to.
    expect(navigationRef.canGoBack()).toBe(false);
    // One request in total shows that the restart used the stored offer instead of asking for
    // another.
    expect(servers.sent('createOffer')).toHaveLength(1);
  });

  // Damaged device information or a missing type still leaves an offer that can be opened. An
  // unreadable value, a missing number or the changed navigator entry leads to the start instead.
  test.each([
    [storageKeys.DEVICE_INFORMATION, '{damaged', 'FinalTradeInValueScreen'],
    [storageKeys.DEVICE_TYPE_PARAM, null, 'FinalTradeInValueScreen'],
    [storageKeys.OFFER_TRADE_IN_VALUE, 'much', 'GettingStartedScreen'],
    [storageKeys.OFFER_NUMBER, null, 'GettingStartedScreen'],
    [storageKeys.QB_BRELVIN_NAVIGATOR, 'TradeInOffer', 'GettingStartedScreen'],
  ])('with %s of %s opens %s', async (key, value, route) => {
    await getOffer();
    await storeValue(key, value);
    await restart();
    expect(currentRoute().name).toBe(route);
  });

  test('that can’t read the progress leaves the offer for the next one', async () => {
    await getOffer();
    // The real function is taken before the spy replaces it, so other keys are still read and the
    // mock does not call itself.
    const { getItem } = keyValueStore;
    const reading = jest
      .spyOn(keyValueStore, 'getItem')
      .mockImplementation((key) =>
        key === storageKeys.OFFER_NUMBER ? Promise.reject(new Error('Busy')) : getItem(key),
      );
    await restart();
    expect(currentRoute().name).toBe('GettingStartedScreen');
    // With reading restored, the second restart finds the offer, which shows that the failed read
    // erased nothing.
    reading.mockRestore();
    await restart();
    expect(currentRoute().name).toBe('FinalTradeInValueScreen');
  });
});

test('an accepted offer is over as soon as it is completed, with no way back and no second trade', async () => {
  await reachReturnMethod();
  // Counted from today, as the offer runs for 21 days: made on 1 March, it would read 22/03.
  const lastDay = format(addDays(new Date(), 21), 'dd/MM/yyyy');
  expect(screen.getByText(`${lastDay}.`)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Complete & Accept Offer' })).toBeDisabled();
  await press('Brelvin store drop off');
  // Holds back the server's answer, so the hardware back button is pressed while the acceptance is
  // still under way and must not leave the screen.
  const release = servers.hold('acceptOffer');
  await accept();
  await settled(phone.hardwareBack.press);
  expect(currentRoute().name).toBe('ReturnMethodScreen');
  await settled(release);
  expect(servers.sent('acceptOffer')).toMatchObject([{ variables: { input: { returnMethod: 'IN_STORE' } } }]);
  expect(screen.getByText('Locate a Brelvin store')).toBeOnTheScreen();
  expect(navigationRef.canGoBack()).toBe(false);
  // The progress is already reset here, before Finish is pressed, so closing the app on this
  // screen would not bring the offer back.
  expect(await readProgress()).toEqual({ stage: 'TradeIn' });

  await press('Finish');
  await press('Done');
  await closePage();
  await press('Continue');
  // Entering the same number again has to end in a refusal, not in a second offer.
  await type(/^Enter Your/, ordinaryImei);
  await press('continue-btn');
  expect(screen.getByText(/already accepted an offer/)).toBeOnTheScreen();
});

// A restart reopens the offer itself, so the accepting row starts from there and walks through the
// steps again; the same function then serves before and after the restart.
test.each([
  [
    'acceptOffer',
    'TradeInCompletedScreen',
    () =>
      press('Proceed With Offer')
        .then(() => press('Continue'))
        .then(accept),
  ],
  ['rejectOffer', 'DeclineOfferScreen', decline],
])('%s can be repeated after a restart that lost its answer', async (operation, route, decide) => {
  await getOffer();
  const { fetch } = globalThis;
  // The real request is awaited first, so the server has handled the decision before its answer is
  // lost. The promise that never settles then leaves the app waiting, as if it had been closed
  // midway. Other requests get their normal response.
  const losing = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    const response = await fetch(...request);
    return String(request[1]?.body).includes(operation) ? new Promise(() => {}) : response;
  });
  await decide();
  // Restored before the restart, or the repeated decision would lose its answer as well.
  losing.mockRestore();
  await restart();
  await decide();
  expect(currentRoute().name).toBe(route);
  expect(await readProgress()).toEqual({ stage: 'TradeIn' });
});

test('an acceptance without success keeps the offer, the choice and the tick', async () => {
  // For this number the server answers without success, for an acceptance here and for a rejection
  // further down.
  await reachReturnMethod('351000170000009');
  await accept();
  await press('Got It');
  expect(screen.getByRole('checkbox')).toBeChecked();
  // The last completed step is still the one before, so the failed acceptance was not tracked as
  // done.
  expect(tracked('Trade-in flow step complete').at(-1)).toMatchObject({
    extras: { 'Step name': 'Find my or reset' },
  });
  expect(await readProgress()).toMatchObject({ stage: 'TradeInOffer' });
});

// This offer comes without a number of days, and the return method still opens, just without the
// expiry sentence.
test('without days to return nothing is said of an expiry', async () => {
  await reachReturnMethod('351000140000006');
  expect(currentRoute().name).toBe('ReturnMethodScreen');
  expect(screen.queryByText(/will expire/)).toBeNull();
});

// The day is read as written, not converted: 23:30 on 5 March at -11:00 is already 6 March in UTC,
// yet 05/03/2026 is expected. A date that can't be read, or none, shortens the sentence.
test.each([
  ['2026-03-05', 'Return your device before 05/03/2026.'],
  ['2026-03-05T23:30:00-11:00', 'Return your device before 05/03/2026.'],
  ['soon', 'Return your device'],
  [null, 'Return your device'],
])('a return date of %s reads “%s”', async (returnDate, text) => {
  await getOffer();
  await goTo('TradeInCompletedScreen', { returnDate, referenceNumber: 'TI-1', store: 'POST_OFFICE' });
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a declined offer is forgotten before the user is told, and can’t be gone back to', async () => {
  await getOffer();
  await decline();
  // Checked before Done is pressed, so a restart on this screen would not reopen the declined
  // offer.
  expect(await readProgress()).toEqual({ stage: 'TradeIn' });
  expect(tracked('Trade-in offer declined')).toMatchObject([{ extras: { Reason: 'KEEP_DEVICE' } }]);
  await goBack();
  expect(currentRoute().name).toBe('DeclineOfferScreen');
  // The browser is made to fail so that Done is shown to reach the start screen even when no page
  // opens.
  phone.fail('inAppBrowser.open', new Error('No browser'));
  await press('Done');
  expect(currentRoute().name).toBe('GettingStartedScreen');
});

test('a refused rejection leaves the offer open', async () => {
  await getOffer({ number: '351000170000009' });
  await decline();
  await press('Got It');
  // Going back has to work here, unlike after a successful rejection, because the offer still
  // stands.
  await goBack();
  expect(currentRoute().name).toBe('FinalTradeInValueScreen');
  expect(await readProgress()).toMatchObject({ stage: 'TradeInOffer' });
});

test('a device without value can only be recycled', async () => {
  await getOffer({ number: '351000120000000' });
  expect(screen.queryByText(/Great news|Proceed With Offer/)).toBeNull();
  await press('Recycle Device');
  // The offer is given up as soon as recycling is chosen, while the page is still open; the start
  // screen is checked after it closes.
  expect(await readProgress()).toEqual({ stage: 'TradeIn' });
  await closePage();
  expect(currentRoute().name).toBe('GettingStartedScreen');
});

test.each([
  [ordinaryImei, /How would you like to return/],
  ['350000010000004', /Please turn off 'Find My'/],
  ['350000040000008', 'Server Error'],
])('on an iPhone the Find My check of %s ends with “%s”', async (number, text) => {
  await getOffer({ number, system: 'ios' });
  await press('Proceed With Offer');
  // The clock is replaced only now, so that making the offer runs in real time and just the wait
  // before the check is controlled.
  jest.useFakeTimers();
  await press('Continue');
  // Nothing is sent at the press itself; the outcome is expected after a further 1000 ms.
  expect(servers.sent('findMyIphone')).toEqual([]);
  await pass(1000);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
