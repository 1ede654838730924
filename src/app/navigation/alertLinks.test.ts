// @system android
import { alertsPath } from '@/config/linkPaths';
import { AVAILABLE_ALERTS, linkNameOf } from '@/diagnostics/availableAlerts';
import { resolvePath } from './linkTable';

test('the link of each notice opens the alert’s screen', () => {
  // Without the count, an empty list would let the loop pass with nothing checked.
  expect(AVAILABLE_ALERTS).toHaveLength(6);
  for (const { code, navigationName } of AVAILABLE_ALERTS) {
    expect(resolvePath(alertsPath + linkNameOf(code.toLowerCase()))?.screen).toBe(navigationName);
  }
});

test('the codes are the SDK’s own', () => {
  // Changing the code in the list itself shows that linkNameOf reads the list when called: the
  // lower-case `battery_7` must then find the second entry.
  jest.replaceProperty(AVAILABLE_ALERTS[1] as { code: string }, 'code', 'BATTERY_7');
  expect(linkNameOf('battery_7')).toBe('battery_health');
});

test.each([
  ['home/home/', 'PostRegistrationScreen'],
  ['home/home/commands/share?id=7', 'PostRegistrationScreen'],
  ['home/home/alerts/rooted', 'PostRegistrationScreen'],
  ['home/extras/restore/', 'BackupHome'],
  ['home/extras/restore/finished', 'BackupHome'],
  ['home/extras/wifiSecurity/scan/:SecurityScanResult', 'WifiNetworkScanScreen'],
  ['features/', 'ExtraScreen'],
  ['DevNavigator', undefined],
])('%s opens %s', (path, screen) => expect(resolvePath(path)?.screen).toBe(screen));

test('the battery’s ratings keep their order', () => {
  // The unknown `x` is dropped from between the two ratings. The keys are compared as an array,
  // because toEqual on objects would ignore their order.
  const target = resolvePath(`${alertsPath}battery_performance?voltage_health=poor&x=1&charge_health=poor`);
  expect(Object.keys(target?.params ?? {})).toEqual(['voltage_health', 'charge_health']);
});
