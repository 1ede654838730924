import { fireEvent, render, screen } from '@testing-library/react-native';
import { phone } from '@/platform/phone/phone';
import { sleep } from '@/services/helpers/sleep';
import { WebPage } from './WebPage';

beforeEach(() => phone.reset('android'));

const view = () => screen.getByTestId('page');

test('web pages and the frames inside them load, calls and mails go to the system, the rest is refused', async () => {
  await render(<WebPage testID="page" source={{ uri: 'https://claims.example/file' }} />);
  // Called directly, since the handler's answer decides: true loads the address, false keeps it
  // out.
  const loads = (url: string) => view().props.onShouldStartLoadWithRequest({ url });
  expect(
    ['https://other.example/', 'about:srcdoc', 'blob:https://claims.example/1', 'about:blank'].map(loads),
  ).toEqual([true, true, true, true]);
  expect(
    ['javascript:alert(1)', 'file:///etc/hosts', 'intent://scan', 'quenby://home/', 'data:text/html,x'].map(
      loads,
    ),
  ).toEqual([false, false, false, false, false]);
  // Opening is not awaited by the handler. The pause gives a wrongly opened address time to show
  // up in the list.
  await sleep(50);
  expect(phone.received.opened).toEqual([]);

  const outside = ['tel:+12025550170', 'mailto:care@claims.example', 'sms:12025550170'];
  expect(outside.map(loads)).toEqual([false, false, false]);
  await sleep(50);
  expect(phone.received.opened).toEqual(outside);
});

test('messages count from the page that is shown, wherever its site has sent it', async () => {
  const onMessage = jest.fn();
  await render(
    <WebPage testID="page" source={{ uri: 'http://claims.example/file' }} onMessage={onMessage} />,
  );
  // Clearing first makes the count that of a single message. The data is not the camera request,
  // which would never reach onMessage.
  const countsFrom = async (url: string) => {
    onMessage.mockClear();
    await fireEvent(view(), 'message', { nativeEvent: { data: '{}', url } });
    return onMessage.mock.calls.length === 1;
  };
  expect(await countsFrom('http://claims.example/done')).toBe(true);
  expect(await countsFrom('https://www.claims.example/')).toBe(false);
  // Once the page has moved, the origin compared with is the new one, so the first site is refused
  // from here on.
  await fireEvent(view(), 'navigationStateChange', { url: 'https://www.claims.example/file' });
  expect(await countsFrom('https://www.claims.example/')).toBe(true);
  expect(await countsFrom('http://claims.example/done')).toBe(false);
  // Such a frame has the origin 'null', which matches no site.
  expect(await countsFrom('about:srcdoc')).toBe(false);
});

test.each([
  ['android', false],
  ['ios', true],
] as const)('on %s a private page leaves the cookies of the others alone', async (os, isPrivate) => {
  phone.reset(os);
  await render(<WebPage testID="page" source={{ uri: 'https://guides.example/' }} incognito />);
  // The cache is off on both systems; only the private mode depends on the system.
  expect(view().props).toMatchObject({ incognito: isPrivate, cacheEnabled: false });
});
