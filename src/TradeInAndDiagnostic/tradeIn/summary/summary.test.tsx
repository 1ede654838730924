// @tenant brelvin
import { DeviceType } from '@/config/deviceKinds';
import { storageKeys } from '@/config/storageKeys';
import { phone } from '@/platform/phone/phone';
import { storeValue } from '@/services/storage/storedValues';
import {
  currentRoute,
  expectConsole,
  press,
  screen,
  sentInputs,
  servers,
  settled,
  tracked,
  within,
} from '@/testing/app';
import { assess, getOffer, identify, restart } from '@/testing/tradeIn';

const viewValue = () => press('View Final Trade-In Value');
/**
 * Holds the inputs of the uploads sent so far, so its length tells how often a run went out.
 */
const uploads = () => sentInputs('SubmitHardwareTestResults');

test('a skipped test has failed; a retake and new answers change only their own results', async () => {
  // The first object describes the device and each one after it a run, in order: the assessment,
  // the retake, the edit. Names stand for hardware tests, numbers for questions counted from 0,
  // and what isn't named passes.
  await assess(
    {},
    { TOUCH_SCREEN: 'fail', REAR_CAMERA: 'skip', 0: 'skip' },
    { REAR_CAMERA: 'skip' },
    { 1: 'fail' },
  );
  expect(within(screen.getByTestId('failed-tests')).getByText('Back Camera Test')).toBeOnTheScreen();
  // The skipped rear camera is reported as failed, and under another name than the "Back Camera
  // Test" on the screen.
  expect(tracked('Trade-in flow step complete').at(-1)).toMatchObject({
    extras: { 'Tests passed': ['Front Camera'], 'Tests failed': ['Touch Screen', 'Rear Camera'] },
  });
  await press('Retake failed tests');
  // Only the two tests that didn't pass run again; the front camera keeps its first result.
  expect(phone.hardwareTests.runs().at(-1)?.tests).toEqual(['TOUCH_SCREEN', 'REAR_CAMERA']);
  // Question 0 was skipped in the first run, and the retake of hardware tests has left that answer
  // alone.
  expect(screen.getByLabelText('No Service Battery message, No')).toBeOnTheScreen();
  await press('Edit device condition');
  await viewValue();
  // The touch screen passed in the retake and the rear camera was skipped again, which goes out as
  // SKIPPED and not as FAILED. In the edit question 0 passed and question 1 failed, hence true for
  // the battery and false for the physical condition.
  expect(uploads()).toMatchObject([
    {
      testResults: { touchScreenResult: 'PASSED', frontCameraResult: 'PASSED', backCameraResult: 'SKIPPED' },
      deviceConditionAnswers: { batteryConditionGood: true, physicalConditionGood: false },
    },
  ]);
  expect(screen.getByText('$240')).toBeOnTheScreen();
});

test('a watch is only asked about, and its third answer counts twice', async () => {
  await assess({ deviceType: DeviceType.Watch }, { 2: 'fail' });
  expect(screen.queryByText('Passed Tests:')).toBeNull();
  await viewValue();
  expect(uploads()[0]).not.toHaveProperty('testResults');
  // Answer 2 failed and fills two fields, so both the screen condition and the repairs are false.
  // isUnpaired comes from no question; it is added for a watch that has answers.
  expect(uploads()[0]).toHaveProperty('deviceConditionAnswers', {
    isFullyFunctional: true,
    physicalConditionGood: true,
    screenConditionGood: false,
    onlyAuthorizedRepairs: false,
    batteryConditionGood: true,
    isUnpaired: true,
  });
});

test('a run that the user ends is passed over in silence, one that fails is told', async () => {
  await assess({}, 'end');
  expect(currentRoute().name).toBe('DeviceAssessmentScreen');
  expect(screen.queryByText('Server Error')).toBeNull();
  // The failure holds for one run: the first press ends in an alert, and the same press after it
  // reaches the summary.
  phone.fail('RNQBHardwareTests.runTests', new Error('No camera'));
  await press('Start My Trade-In');
  await press('Got It');
  await press('Start My Trade-In');
  expect(currentRoute().name).toBe('DeviceSummaryScreen');
});

// The last column is the number of uploads in all. A run whose id was stored after its upload
// isn't sent again, so a second request alone leaves it at 1, while an edit makes a new run and
// brings it to 2.
test.each([
  ['only the offer is asked for again', false, 1],
  ['new answers are uploaded first', true, 2],
])('after a failed offer %s', async (_, isEdited, count) => {
  await getOffer({ number: '351000150000003' });
  await press('Got It');
  if (isEdited) await press('Edit device condition');
  await viewValue();
  expect(currentRoute().name).toBe('FinalTradeInValueScreen');
  expect(uploads()).toHaveLength(count);
});

// The last column counts the offer requests: a refused upload throws before createOffer, so 0; in
// the other case the request goes out and fails afterwards, so 1.
test.each([
  ['the upload is refused', { phoneNumber: '2025550175' }, 0],
  ['the offer has no value', { number: '351000160000001' }, 1],
])('the summary stays when %s', async (_, trade, offers) => {
  await getOffer(trade);
  expect(screen.getByText('Server Error')).toBeOnTheScreen();
  expect(currentRoute().name).toBe('DeviceSummaryScreen');
  expect(servers.sent('createOffer')).toHaveLength(offers);
});

test('no offer is asked for without a run to upload', async () => {
  await assess();
  // Without the last run there is no session id, so the upload logs an error and throws before
  // anything is sent.
  await storeValue(storageKeys.lastTestRun, null);
  expectConsole(/Persisted Session ID is not set/);
  await viewValue();
  expect(screen.getByText('Server Error')).toBeOnTheScreen();
  expect(servers.sent('createOffer')).toEqual([]);
});

test('the answers can’t be edited while the offer is being made', async () => {
  await assess();
  // The answer is held back so that the screen can be looked at while the offer is still pending;
  // it is released at the end to let that work settle inside the test.
  const release = servers.hold('createOffer');
  await viewValue();
  expect(screen.queryByText('Edit device condition')).toBeNull();
  await settled(release);
});

// A missing value and one that can't be parsed must end alike, in the view with Start Again.
test.each([null, '{damaged'])('stored results of %s mean starting again', async (stored) => {
  await assess();
  await storeValue(storageKeys.persistedTestResults, stored);
  await restart();
  await press('Start Again');
  expect(currentRoute().name).toBe('GettingStartedScreen');
  // The second restart shows that Start Again has also cleared the stored progress; otherwise the
  // app would come back to the empty summary.
  await restart();
  expect(currentRoute().name).toBe('GettingStartedScreen');
});

test('a restart before the assessment begins anew', async () => {
  await identify();
  await restart();
  expect(currentRoute().name).toBe('GettingStartedScreen');
});
