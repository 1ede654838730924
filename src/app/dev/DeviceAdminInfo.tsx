/*
 * Shows whether the app is a device administrator and whether the lock feature is on, with buttons
 * to change the first, to check the second again and to lock the phone. Both answers start as
 * false and are filled in through `useAnswer`, whose setters also take the fresh value after a
 * button's work, so the indicators follow it.
 */
import { DEVELOPER_TEST_PIN } from '@/config/environment';
import { QuenbyDiagnostics } from '@/platform/deviceAdmin';
import { getFeatures } from '@/services/features/features';
import { useAnswer } from '@/services/helpers/useAnswer';
import { isDeviceAdminEnabled, removeDeviceAdminPermission } from '@/services/permissions/deviceAdmin';
import { ActionRow, DevButton, DevPage, DevTitle, Indicator, Row } from '@/ui/dev/rows';

/**
 * A failed lookup of the features counts as off, so callers get a boolean and no rejection.
 */
const hasLockFeature = () =>
  getFeatures().then(
    (features) => features.isDeviceLockFeatureEnabled,
    () => false,
  );

const lock = () =>
  QuenbyDiagnostics.performLock(
    DEVELOPER_TEST_PIN,
    'Why am I seeing this? This device has been reported as lost or stolen to the carrier',
  );

export function DeviceAdminInfo() {
  const [isAdmin, setAdmin] = useAnswer(isDeviceAdminEnabled, false);
  const [hasFeature, setHasFeature] = useAnswer(hasLockFeature, false);
  const checkAdmin = () => isDeviceAdminEnabled().then(setAdmin);
  const checkFeature = () => hasLockFeature().then(setHasFeature);
  // The state is read again only after a truthy answer; otherwise the indicator stays as it was.
  const enable = async () =>
    (await QuenbyDiagnostics.requestDeviceAdminPermission('Request permission text')) && checkAdmin();
  const disable = async () => (await removeDeviceAdminPermission()) && checkAdmin();
  return (
    <DevPage>
      <DevTitle title="Device Admin Status" />
      <Row label="Device Admin enabled">
        <Indicator isOn={isAdmin} />
      </Row>
      <ActionRow label="Enable Device Admin" title="Enable" onPress={enable} />
      <ActionRow label="Disable Device Admin" title="Disable" onPress={disable} />
      <ActionRow label={`Lock(password: ${DEVELOPER_TEST_PIN})`} title="Lock" onPress={lock} />
      <Row label="Device Lock Feature">
        <Indicator isOn={hasFeature} />
        <DevButton title="Check" onPress={checkFeature} />
      </Row>
    </DevPage>
  );
}
