// @system android
import { linkPaths } from '@/config/linkPaths';
import { AVAILABLE_ALERTS } from '@/diagnostics/availableAlerts';
import { QuenbySdk } from '@/platform/metricsSdk';
import { resolvePath } from './linkTable';

test('the link of each notice opens the alert’s screen', () => {
  const shown = AVAILABLE_ALERTS.filter(({ code }) => code !== QuenbySdk.UsageAccessPermissionAlertCode);
  expect(shown).toHaveLength(5);
  for (const { code, navigationName } of shown) {
    expect(resolvePath(linkPaths.alerts + code.toLowerCase())?.screen).toBe(navigationName);
  }
});
