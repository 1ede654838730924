// @system ios
import { draw, fireEvent, pass, screen, settled, startApp } from '@/testing/app';
import { SslStrip, WeakWifiSetting } from '../wifiSdk';
import { SecurityDetailView } from './SecurityDetailView';

// Headings are laid out 300 apart from 0, and SslStrip is the third, so its section begins at 600.
// WeakWifiSetting has no section on iOS, so nothing may be called.
test.each([
  [SslStrip, [[600]]],
  [WeakWifiSetting, []],
])('the page is sent to the section of %s where it has one, after time to read', async (name, calls) => {
  await startApp();
  jest.useFakeTimers();
  const scroll = jest.fn();
  await draw(<SecurityDetailView securityName={name} setScrollToYPosition={scroll} />);
  for (const [index, heading] of screen.getAllByRole('header').entries()) {
    await settled(() =>
      fireEvent(heading.parent ?? heading, 'layout', { nativeEvent: { layout: { y: 300 * index } } }),
    );
  }
  // 2500 ms is still short of the 3000 ms delay, and the next 1000 ms pass it.
  await pass(2500);
  expect(scroll).not.toHaveBeenCalled();
  await pass(1000);
  expect(scroll.mock.calls).toEqual(calls);
});
