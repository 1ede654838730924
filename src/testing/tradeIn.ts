/*
 * Carries a trade-in on to a chosen point: `getOffer` calls `assess`, that calls `identify`, and
 * that calls `enterNumber`, which opens the app. A test thus calls just the furthest step it
 * needs, and one `Trade` is handed down to the start. `restart` unmounts the screens and opens the
 * app again within the same test.
 */
import { DeviceType } from '@/config/deviceKinds';
import { phone } from '@/platform/phone/phone';
import { openApp, press, screen, settled, type } from './app';
import type { Start } from './startApp';

// The steps of a trade-in, each from a new phone. The file's tenant must be `brelvin`.

export const ordinaryImei = '350000050000005';

interface Trade extends Start {
  number?: string;
  deviceType?: DeviceType;
}

export async function enterNumber({
  number = ordinaryImei,
  deviceType = DeviceType.Phone,
  ...start
}: Trade = {}) {
  await openApp({ registered: true, ...start });
  await press(screen.getByRole('radio', { name: new RegExp(deviceType) }));
  await press('Continue');
  await type(/^Enter Your/, number);
}

export async function identify(trade?: Trade) {
  await enterNumber(trade);
  await press('continue-btn');
}

export async function assess(trade: Trade = {}, ...runs: Parameters<typeof phone.hardwareTests.prepare>) {
  await identify(trade);
  phone.hardwareTests.prepare(...runs);
  await press('Continue');
  // Without a `deviceType` a phone is chosen, so `undefined` takes this press too; a watch goes on
  // without it.
  if (trade.deviceType !== DeviceType.Watch) await press('Start My Trade-In');
}

export async function getOffer(trade?: Trade) {
  await assess(trade);
  await press('View Final Trade-In Value');
}

/** Only what the phone has stored is left. */
export async function restart() {
  await settled(() => screen.unmount());
  await openApp({ navigator: 'initial' });
}
