/*
 * Translates a device's record into the flags that CoverageDetails draws, passing the link
 * callbacks through unchanged.
 */
import { CoverageDetails } from '../coverage/CoverageDetails';
import { DiagnosticStatus } from '../records';
import { useDisplayCoverageInfo, useFileClaim } from './subFeatures';
import { type DeviceDetails, isMobileType } from './useDeviceDetails';

interface DeviceCoverageProps {
  device: DeviceDetails;
  showReceiptUploadButton: boolean;
  onPressFileClaim?: () => void;
  onPressReceiptButton: () => void;
}

export function DeviceCoverage({ device, ...links }: DeviceCoverageProps) {
  // An IMEI counts as both covers whatever the type says. Without one the type's coverages decide,
  // and a device with no type has neither. A missing id means the device isn't in the inventory
  // yet, which disables the claim link.
  const { id, imei, deviceType, diagnosticStatus, hasReceipt } = device;
  const coversAfterTests = useDisplayCoverageInfo();
  // No status at all is treated like a pending one.
  const isUntested = !diagnosticStatus || diagnosticStatus === DiagnosticStatus.PENDING;
  return (
    <CoverageDetails
      {...links}
      showAddDeviceCoverageMessage={coversAfterTests && isMobileType(deviceType?.code) && isUntested}
      imei={imei}
      accidentalDamageCovered={Boolean(imei || deviceType?.coverages.hasAccidentalDamage)}
      mechanicalBreakdownCovered={Boolean(imei || deviceType?.coverages.hasMechanicalDamage)}
      hasDeviceType={Boolean(deviceType)}
      canFileClaim={useFileClaim()}
      disableFileClaim={id === undefined}
      hasReceipt={hasReceipt}
    />
  );
}
