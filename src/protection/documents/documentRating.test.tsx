// @system android
import { phone } from '@/platform/phone/phone';
import { openApp, pass, press, settled, tracked } from '@/testing/app';

test('the rating is asked for when the reader is back, not over the document', async () => {
  const coverageDocs = [{ documentName: 'Terms', date: null, documentUrl: 'https://d.example/terms.pdf' }];
  await openApp({ registered: true, route: 'CoverageDocumentsScreen', params: { coverageDocs } as never });
  // Needed before the tap, which starts the timer.
  jest.useFakeTimers();
  await press('Terms');
  // Well past the arming delay of 800, so the request is armed and only the app's return is
  // lacking.
  await pass(2000);
  expect(tracked('In app rating displayed')).toEqual([]);
  await settled(() => phone.inAppBrowser.close());
  expect(tracked('In app rating displayed')).toHaveLength(1);
});
