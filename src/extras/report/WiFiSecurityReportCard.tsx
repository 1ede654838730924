/*
 * Shows how many networks were scanned and how many were malicious. On Android the background
 * location permission decides whether the link to start scanning shows; on iOS a past scan does.
 */
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { hasBackgroundLocation } from '@/services/permissions/hasBackgroundLocation';
import { ProtectionReportInnerCard } from '@/ui/cards/ProtectionReportInnerCard';
import { useReadOnFocus } from '@/ui/navigation/useReadOnFocus';
import type { ProtectionReportCounts } from './fetchReports';
import { ReportCard, ReportLink, TileRow } from './ReportCard';
import { icons } from './reportIcons';

const label = localize('LABEL');
/**
 * On iOS this answers false without asking for the permission's state.
 */
const readPermission = async () => isAndroid && hasBackgroundLocation();

export function WiFiSecurityReportCard({
  counts,
  onEnableFeaturesClicked,
}: {
  counts: ProtectionReportCounts;
  onEnableFeaturesClicked: () => void;
}) {
  const { maliciousNetworksCount, networksScanned } = counts;
  const hasPermission = useReadOnFocus(readPermission) ?? false;
  // An iPhone needs no permission, but scans only when the user asks.
  const isPermitted = isAndroid ? hasPermission : networksScanned > 0;
  // Scans made before a permission was withdrawn still count: with 5 scans and no permission on
  // Android, the first tile stays active with its 5, the malicious tile shows only if something
  // was found, and the link comes back. With the permission and no scans yet, both tiles show 0.
  const isActive = maliciousNetworksCount > 0 || networksScanned > 0 || isPermitted;
  return (
    <ReportCard title={localize('TITLE')('Wi-Fi Security')}>
      <TileRow>
        <ProtectionReportInnerCard
          Icon={isActive ? icons.Networks : icons.NetworksOff}
          count={networksScanned}
          enabled={isActive}
          text={isActive ? label('Total networks scans') : label('Wi-Fi Security scans run')}
        />
        {(maliciousNetworksCount > 0 || isPermitted) && (
          <ProtectionReportInnerCard
            Icon={icons.UnsafeNetworks}
            count={maliciousNetworksCount}
            enabled
            text={label('Malicious networks detected')}
          />
        )}
      </TileRow>
      {!isPermitted && (
        <ReportLink text={label('Scan Wi-Fi Security now')} onPress={onEnableFeaturesClicked} />
      )}
    </ReportCard>
  );
}
