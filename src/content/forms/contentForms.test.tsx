/*
 * Drives the feedback and request forms through the whole app, and checks what reaches the servers
 * and analytics and where the user ends up. Each form has its own open helper, and the tests make
 * the servers fail by mutation name through servers.cutOff or stall through servers.hold. Both
 * forms send their words when the thank-you dialog is dismissed, not when "Submit" is pressed, so
 * a test has to dismiss the dialog before it looks for those inputs.
 */
import { phone } from '@/platform/phone/phone';
import {
  allowConsole,
  changeTenant,
  currentRoute,
  expectConsole,
  goBack,
  goTo,
  openApp,
  press,
  screen,
  sentInputs,
  servers,
  settled,
  tracked,
  type,
} from '@/testing/app';
import { device, inDeviceTab, testItem } from '../lists/testItems';

const RATE = 'ExpressSentimentTowardContentItemMutation';
const ADD = 'AddToContentItemFeedbackMutation';
const submitButton = () => screen.getByTestId('spinner-submit-button');

describe('the feedback form', () => {
  const contentItem = testItem('LinkedVideoContentItem', 'wet');
  // The before step runs when the app is up but the form is not yet open. The rating leaves as the
  // form opens, so a server must be held or cut off by then.
  const open = async (before = () => {}, params = {}) => {
    const app = await openApp(inDeviceTab);
    before();
    await goTo('FeedbackViewScreen', { contentItem, ...params });
    return app;
  };

  test('rates once as it opens, and adds the reasons in the form’s order when the thanks go', async () => {
    await open();
    // Nothing is ticked yet, and a rating alone does not enable the button.
    expect(submitButton()).toBeDisabled();
    await press('Other');
    await press('Content is out-of-date');
    await type('How can we improve?', ' Old ');
    await press('Submit');
    expect(sentInputs(ADD)).toEqual([]);
    // The hardware back button dismisses the thank-you dialog here, and that is what sends the
    // reasons.
    await settled(phone.hardwareBack.press);
    expect(sentInputs(RATE)).toEqual([
      expect.objectContaining({ sentiment: 'NEGATIVE', contentItemId: 'wet' }),
    ]);
    // The ticks went OTHER first and OUTDATED second, yet the form's order wins. The spaces around
    // the comment are kept.
    expect(sentInputs(ADD)).toEqual([
      expect.objectContaining({ categories: ['OUTDATED', 'OTHER'], comments: ' Old ' }),
    ]);
    expect(tracked('Content feedback submitted')[0]?.extras).toMatchObject({
      Category: 'VIDEOS',
      Reason: ['OUTDATED', 'OTHER'],
    });
    expect(currentRoute().name).toBe('PostRegistrationScreen');
  });

  test('an early press waits for the rating', async () => {
    let release = () => {};
    await open(() => {
      // Holding returns the function that lets the answer through, so the test decides when the
      // rating arrives.
      release = servers.hold(RATE);
    });
    await press('Other');
    await press('Submit');
    expect(submitButton()).toBeDisabled();
    expect(screen.queryByText('Thank you for your feedback!')).toBeNull();
    await settled(release);
    expect(screen.getByText('Thank you for your feedback!')).toBeOnTheScreen();
    // The waiting press has to use the rating already under way, not send a second one.
    expect(sentInputs(RATE)).toHaveLength(1);
  });

  test('a rating that failed is sent again by each press', async () => {
    await open(() => servers.cutOff.add(RATE));
    await press('Other');
    await press('Submit');
    expect(screen.getByText(/An error occurred/)).toBeOnTheScreen();
    servers.cutOff.delete(RATE);
    await press('Submit');
    // An open dialog can hide what lies behind it from queries, so hidden elements are searched as
    // well for a leftover error.
    expect(screen.queryByText(/An error occurred/, { includeHiddenElements: true })).toBeNull();
    await press('Dismiss');
    expect(sentInputs(ADD)).toHaveLength(1);
  });

  test('reasons that don’t arrive are not left standing as thanked for', async () => {
    // The warning starts with the sender's name that the hook gave to useSendingFailure.
    expectConsole(/useAdditionalFeedback: /);
    await open(() => servers.cutOff.add(ADD));
    await press('Other');
    await press('Submit');
    await press('Dismiss');
    expect(screen.getByText(/An error occurred/)).toBeOnTheScreen();
  });

  test.each([
    ['"Close"', () => press('Close')],
    ['the way back', goBack],
  ])('%s runs the closing step once', async (_, leave) => {
    // The callback travels in the route params, and React Navigation warns about functions there.
    allowConsole(/Non-serializable values/);
    const onFeedbackDismissed = jest.fn();
    await open(undefined, { onFeedbackDismissed });
    await leave();
    expect(onFeedbackDismissed).toHaveBeenCalledTimes(1);
    // Leaving without "Submit" drops the reasons, while the rating from the opening stays sent.
    expect(sentInputs(ADD)).toEqual([]);
  });
});

describe('the request form', () => {
  const open = (params: object = { device }) =>
    openApp({ ...inDeviceTab, route: 'ContentRequestViewScreen', params: params as never });

  test('needs ten characters, and sends them trimmed', async () => {
    changeTenant({ howToAndTroubleshootingContent: true });
    await open();
    await press('How-To Guides');
    await press('User Manuals');
    // Eleven characters with the spaces but nine without them, so this stays under the limit.
    await type('Let us know here', ' 123456789 ');
    expect(submitButton()).toBeDisabled();
    // Ten characters once trimmed, as the inner space counts.
    await type('Let us know here', ' 12345 7890 ');
    await press('Submit');
    await press('Dismiss');
    expect(sentInputs('RequestContentMutation')).toEqual([
      {
        categories: ['MANUALS', 'HOW_TO'],
        comments: '12345 7890',
        device: { brand: 'Orbelin', model: 'Nova 9' },
        user: { id: '', name: '', email: '', phone: expect.stringMatching(/^\d{10}$/) },
      },
    ]);
    // Analytics gets the form's own key HOWTO and the untrimmed comment, unlike the mutation above
    // with HOW_TO and trimmed text.
    expect(tracked('Content request submitted')[0]?.extras).toMatchObject({
      Category: ['MANUALS', 'HOWTO'],
      Comment: ' 12345 7890 ',
    });
    expect(currentRoute().name).toBe('PostRegistrationScreen');
  });

  test('says so when the request doesn’t arrive', async () => {
    expectConsole(/useContentRequest: /);
    await open();
    servers.cutOff.add('RequestContentMutation');
    await press('User Manuals');
    await type('Let us know here', 'Turning on subtitles');
    await press('Submit');
    await press('Dismiss');
    expect(screen.getByText(/An error occurred/)).toBeOnTheScreen();
  });

  // The columns are hasGuides, isLegacy, the number of rows and the name of the lifestyle row.
  // Leaving isLegacy undefined has the same result as legacy: five rows, but still "Lifestyle
  // Content".
  test.each([
    [false, false, 3, 'Lifestyle Content'],
    [true, undefined, 5, 'Lifestyle Content'],
    [true, false, 5, 'Tips & Tricks'],
  ])(
    'with guides %s and isLegacy %s it has %d rows and says "%s"',
    async (hasGuides, isLegacy, rows, name) => {
      changeTenant({ howToAndTroubleshootingContent: hasGuides });
      // A device name of blanks must count as no name, so that the question falls back to "your
      // device".
      await open({ device: { ...device, deviceName: ' ' }, isLegacy });
      expect(screen.getByText(/for your device\?/)).toBeOnTheScreen();
      expect(screen.getAllByRole('checkbox')).toHaveLength(rows);
      expect(screen.getByRole('checkbox', { name })).toBeOnTheScreen();
      expect(screen.queryAllByLabelText('Info')).toHaveLength(name === 'Lifestyle Content' ? 1 : 0);
    },
  );

  test('closes without a device', async () => {
    expectConsole(/device must be given/);
    // The empty object replaces the helper's default params, so the screen really opens without a
    // device.
    await open({});
    expect(currentRoute().name).toBe('PostRegistrationScreen');
  });
});
