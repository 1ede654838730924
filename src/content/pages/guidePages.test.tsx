/*
 * Tests the guide screens by opening the app on a route and firing web view events by hand, as no
 * real page loads. Fake time drives the reading timer and the toast. The tables at the end call
 * the two message parsers directly with good and bad input.
 */
import { runInNewContext } from 'node:vm';
import {
  allowConsole,
  currentRoute,
  fireEvent,
  goBack,
  openApp,
  pass,
  press,
  screen,
  servers,
  settled,
  tracked,
} from '@/testing/app';
import { inDeviceTab, testItem } from '../lists/testItems';
import { parseRelatedHowTo, parseRelatedItemEventData } from './guideMessages';

const howTo = testItem('KorvelHowToContentItem', 'wet');
const problem = testItem('KorvelTroubleshootingContentItem', 'frozen');
const url = 'https://guides.example/next';

/**
 * The last web view in the tree is the one on top: a pushed screen's, or the sheet's while it is
 * open.
 */
const view = () => screen.getAllByTestId('content-web-view').at(-1) as ReturnType<typeof screen.getByTestId>;
const tell = (event: string, nativeEvent = {}) => settled(() => fireEvent(view(), event, { nativeEvent }));
/**
 * The sender's address is part of the event, so a test can post as another site.
 */
const post = (message: object, from = problem.url) =>
  tell('message', { data: JSON.stringify(message), url: from });
/**
 * The view is 600 high and the page 1000, so the end is reached at 400.
 */
const scrollTo = (y: number) =>
  settled(() =>
    view().props.onScroll({
      nativeEvent: {
        contentOffset: { y },
        layoutMeasurement: { height: 600 },
        contentSize: { height: 1000 },
      },
    }),
  );
const question = () => screen.queryByText('Was this helpful?');

async function openHowTo() {
  await openApp({
    ...inDeviceTab,
    route: 'KorvelHowToWebViewScreen',
    params: { uri: howTo.url, headerTitle: '', item: howTo },
  });
  // Time is faked only once the app is open. The load event that follows starts the reading count,
  // so each test begins at zero.
  jest.useFakeTimers();
  await tell('loadEnd');
}

async function openProblem() {
  await openApp({
    ...inDeviceTab,
    route: 'KorvelTroubleshootingContentItemScreen',
    params: { contentItem: problem },
  });
  jest.useFakeTimers();
  await tell('loadEnd');
}

// The 7 seconds before the touch are lost and the 9 during it don't count. After the finger lifts,
// 7.9 seconds bring nothing and the last 0.1 brings the question.
test('a how-to guide asks after eight untouched seconds, and again after each answer', async () => {
  await openHowTo();
  await pass(7000);
  await tell('touchStart');
  await pass(9000);
  await tell('touchEnd');
  await pass(7900);
  expect(question()).toBeNull();
  await pass(100);
  await press('Yes');
  await pass(3000);
  await press('Yes');
  // Both answers are sent, though the second falls within the first one's toast. The next line
  // also shows that there is one toast, since getByText fails on two matches.
  expect(servers.sent('ExpressSentimentTowardContentItemMutation')).toHaveLength(2);
  expect(screen.getByText('Your feedback is appreciated!')).toBeOnTheScreen();
  // By now 4.5 seconds have passed since the first answer; the toast has closed and taken the
  // question with it.
  await pass(1500);
  expect(question()).toBeNull();
  await pass(8000);
  expect(question()).toBeOnTheScreen();
});

test('a troubleshooting guide asks at its end, and never again after an answer', async () => {
  // The form's route parameters hold a callback, which the navigation library warns about.
  allowConsole(/Non-serializable values/);
  await openProblem();
  await scrollTo(399);
  expect(question()).toBeNull();
  // 399.6 and 600 make 999.6, which rounds to the page's 1000; the 399 above gives 999 and falls
  // short.
  await scrollTo(399.6);
  await press('No');
  expect(currentRoute().name).toBe('FeedbackViewScreen');
  // Leaving the form is what sets off the thanks.
  await goBack();
  expect(screen.getByText('Your feedback is appreciated!')).toBeOnTheScreen();
  await pass(4500);
  // Tries both triggers once the toast is gone: the page's end, then more than 8 quiet seconds.
  await scrollTo(400);
  await pass(9000);
  expect(question()).toBeNull();
});

test('a related problem is pushed, a how-to guide opens in the sheet', async () => {
  await openProblem();
  // The mixed key spellings are on purpose, as the parser ignores their case.
  await post({ TYPE: 'RelatedTroubleshooting', URL: url, troubleshootId: 'wet', title: 'Wet' });
  expect(currentRoute().params).toEqual({ contentItem: { ...problem, id: 'wet', title: 'Wet', url } });
  await goBack();
  await post({ type: 'How-ToFromTroubleshooting', url });
  // The sheet lies over the same screen, so the route hasn't changed; the web view on top has.
  expect(currentRoute().params).toEqual({ contentItem: problem });
  expect(view().props.source).toEqual({ uri: url });
  await press('korvelTroubleshootingContentItemScreenBottomSheetCloseButton');
  // Leaves time for the sheet to slide away, after which the guide's own web view is the last one
  // again.
  await pass(500);
  expect(view().props.source).toEqual({ uri: problem.url });
  expect(tracked('Content item tapped').map(({ extras }) => [extras?.From, extras?.Category])).toEqual([
    ['Kestavo troubleshooting', 'TROUBLESHOOTING'],
    ['Kestavo troubleshooting', 'HOWTO'],
  ]);
});

test('another site gets no script and isn’t heard, and only web addresses load', async () => {
  await openProblem();
  // The sender's host merely begins with the guide's host name; a check by prefix would let it
  // through.
  await post({ type: 'RelatedTroubleshooting', url }, 'https://guides.example.evil.example/');
  expect(currentRoute().params).toEqual({ contentItem: problem });

  const { injectedJavaScript, onShouldStartLoadWithRequest: mayLoad } = view().props;
  // Runs the script in a fresh context under the given origin. It has taken effect if the bare
  // window object has gained a postMessage.
  const isGivenTo = (origin: string) => {
    const window = {};
    runInNewContext(injectedJavaScript, { window, document: new EventTarget(), location: { origin } });
    return 'postMessage' in window;
  };
  expect(['https://guides.example', 'https://evil.example'].map(isGivenTo)).toEqual([true, false]);
  const addresses = ['https://other.example/', 'javascript:alert(1)', 'file:///etc/hosts', 'intent://scan'];
  expect(addresses.map((address) => mayLoad({ url: address }))).toEqual([true, false, false, false]);
});

// Covers the fallback from a blank id to the next one, and the inputs that are dropped: a type in
// the wrong case, a blank or script address, and no object at all.
test.each([
  [
    { type: 'RelatedTroubleshooting', url, troubleshootId: ' ', HOWTOID: 'b' },
    { type: 'TROUBLESHOOTING', url, id: 'b', title: '' },
  ],
  [{ type: 'relatedtroubleshooting', url }, null],
  [{ type: 'RelatedTroubleshooting', url: ' ' }, null],
  [{ type: 'RelatedTroubleshooting', url: 'javascript:alert(1)' }, null],
  [null, null],
])('a troubleshooting page’s %j means %j', (message, meaning) => {
  expect(parseRelatedItemEventData(JSON.stringify(message))).toEqual(meaning);
});

// Each row changes one field of a valid message. A rejected message gives null, which the optional
// chaining turns into undefined.
test.each([
  [{ category: 'connected Services' }, 'CONNECTED_SERVICES'],
  [{ category: 'Display & Visuals' }, 'UNKNOWN'],
  [{ title: '' }, undefined],
  [{ url: 'data:text/html,x' }, undefined],
])('a how-to page’s message with %j gives the topic %s', (change, topic) => {
  const message = { howToId: 'a', title: 'A', url, category: 'Audio', ...change };
  expect(parseRelatedHowTo(JSON.stringify(message), howTo)?.subCategory).toBe(topic);
});
