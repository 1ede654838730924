/*
 * Checks the rules between a claims page and the app: which messages are read, which addresses may
 * be opened, and what each action does to the navigation. The handlers run directly against a
 * mocked navigation, with the fake phone standing for alerts and the browser. The focus is a
 * variable that a test can change before it calls a handler.
 */
import { phone } from '@/platform/phone/phone';
import { sleep } from '@/services/helpers/sleep';
import { appendingQueryParameter } from '@/ui/web/appendingQueryParameter';
import { isWebAddress, readPageMessage } from '@/ui/web/pageMessage';
import { handleNavigationBack } from './handleNavigationBack';
import { handleWebViewMessage } from './handleWebViewMessage';

let isFocused = true;
const navigation = {
  navigate: jest.fn(),
  setParams: jest.fn(),
  popToTop: jest.fn(),
  // A function, so that it reads the variable at the time of the call and not when the object is
  // made.
  isFocused: () => isFocused,
};

beforeEach(() => {
  phone.reset();
  // A test that takes the focus away would otherwise change the ones after it.
  isFocused = true;
  jest.clearAllMocks();
});

// A message has to be a JSON object whose `action` is a string. A bare word isn't JSON, "null" is
// JSON but no object, and an action in an array is refused as well.
test.each([
  [
    '{"action":"exitClaims","args":{"claimNumber":"5"}}',
    { action: 'exitClaims', args: { claimNumber: '5' } },
  ],
  ['exitClaims', undefined],
  ['null', undefined],
  ['{"args":{}}', undefined],
  ['{"action":["exitClaims"]}', undefined],
])('the message %s is read as %j', (data, message) => {
  expect(readPageMessage({ nativeEvent: { data, url: 'https://claims.example/done' } })).toEqual(message);
});

// Only http and https addresses with a host pass, in upper or lower case. A leading space, a
// missing host or a value that isn't a string is enough to be refused.
test.each([
  ['https://help.example/?a=b', true],
  ['HTTP://127.0.0.1:4000/help', true],
  ['https://', false],
  ['https:///help', false],
  ['https:help.example', false],
  ['//help.example', false],
  ['javascript:alert(1)', false],
  ['file:///data/tokens', false],
  ['tel:911', false],
  [' https://help.example', false],
  ['', false],
  [7, false],
])('a page may have %j opened: %s', (address, isAllowed) => {
  expect(isWebAddress(address)).toBe(isAllowed);
});

// A missing or null claim number becomes an empty string, so the survey still opens.
test.each([
  [{ claimNumber: '55' }, '55'],
  [{ claimNumber: null }, ''],
  [{}, ''],
])('the survey is about the claim of the message: %j', (args, claimNumber) => {
  handleWebViewMessage({ action: 'takeSurvey', args }, navigation, 'JKV');
  expect(navigation.navigate).toHaveBeenCalledWith('ClaimsNPSRecommendScreen', {
    claimNumber,
    integration: 'JKV',
  });
});

test('a page that asks for its survey late doesn’t pull the user out of another tab', () => {
  isFocused = false;
  handleWebViewMessage({ action: 'takeSurvey', args: { claimNumber: '55' } }, navigation);
  expect(navigation.navigate).not.toHaveBeenCalled();
});

test('a page opens links in the browser, but only web pages', async () => {
  // Three messages that must do nothing: an address with the app's own kind of scheme, an
  // `openUrl` without arguments, and a survey without arguments.
  handleWebViewMessage({ action: 'openUrl', args: { url: 'quenby://home/extras/' } }, navigation);
  handleWebViewMessage({ action: 'openUrl' }, navigation);
  handleWebViewMessage({ action: 'takeSurvey' }, navigation);
  await sleep(50);
  expect(phone.received.opened).toEqual([]);
  expect(navigation.navigate).not.toHaveBeenCalled();

  handleWebViewMessage({ action: 'openUrl', args: { url: 'https://help.example/' } }, navigation);
  // The handler doesn't wait for the browser, so the test does.
  await sleep(50);
  expect(phone.received.opened).toEqual(['https://help.example/']);
});

test('a page that is done leaves the claim without a question', () => {
  handleWebViewMessage({ action: 'exitClaims' }, navigation);
  // The flag is what lets `handleNavigationBack` leave without asking.
  expect(navigation.setParams).toHaveBeenCalledWith({ hideBackButtonDialog: true });
  expect(navigation.popToTop).toHaveBeenCalledTimes(1);
  expect(phone.showing).toBeUndefined();
});

test('going back asks first', () => {
  handleNavigationBack(navigation, { params: {} });
  phone.press('Cancel');
  expect(navigation.popToTop).not.toHaveBeenCalled();
  handleNavigationBack(navigation, { params: {} });
  phone.press('Quit');
  expect(navigation.popToTop).toHaveBeenCalledTimes(1);
  // With the flag no button is pressed, yet the count goes from 1 to 2.
  handleNavigationBack(navigation, { params: { hideBackButtonDialog: true } });
  expect(navigation.popToTop).toHaveBeenCalledTimes(2);
});

// A new parameter goes behind the existing query and before the fragment, and "%20" stays encoded
// as it was. A parameter that is already there gets the new value in its old place.
test.each([
  ['https://a.example/', 'https://a.example/?native=true'],
  ['https://a.example/?b=c%20d#e', 'https://a.example/?b=c%20d&native=true#e'],
  ['https://a.example/?native=false&b=c', 'https://a.example/?native=true&b=c'],
])('%s gets a parameter', (given, expected) => {
  expect(appendingQueryParameter(given, 'native', 'true')).toBe(expected);
});
