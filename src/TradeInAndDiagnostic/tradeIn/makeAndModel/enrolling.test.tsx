// @tenant home
import { DeviceType } from '@/config/deviceKinds';
import { saveImei } from '@/services/imeiStore';
import { currentRoute, goTo, openApp, press, screen, servers } from '@/testing/app';
import { noFacets, searchKorvelLogisticsDevices } from '../../logistics/logisticsSearch';

// An enrolment ends at the naming screen, so no valuation request may leave the app.
test('in an enrolment the device is named, not valued', async () => {
  await openApp({ account: 'hana@example.com', route: 'DiagnosticsViewModalStack' });
  const deviceType = DeviceType.Tablet;
  // The name screen's number is read from this store, not from the route, so it has to be saved
  // before Continue.
  await saveImei('TAB123');
  // The lists come from a real call to the search function with no facets chosen, as they would
  // after a number is entered.
  await goTo('MakeAndModelSelectionScreen', {
    deviceType,
    deviceIdentityNumber: 'TAB123',
    logisticsDevices: await searchKorvelLogisticsDevices('TAB123', deviceType, noFacets, 1),
    isDiagnosticsModal: true,
  });
  // The link leads to the trade-in's not eligible alert and has no place here.
  expect(screen.queryByText('Can’t find your device?')).toBeNull();
  expect(screen.getByLabelText('Close')).toBeOnTheScreen();
  await press('Continue');
  expect(currentRoute()).toMatchObject({
    name: 'NameYourDeviceScreen',
    params: { imeiSerial: 'TAB123', facets: { brand: 'Lumen', model: 'Tab 11', connectivity: 'Cellular' } },
  });
  expect(servers.sent('deviceEstimatedTradeInValue')).toEqual([]);
});
