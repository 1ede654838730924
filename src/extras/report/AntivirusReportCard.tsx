/*
 * Draws the antivirus figures of the report: a main tile with the number of scanned items, tiles
 * for the findings when there is something to detail, and a link while fewer than three shields
 * are on. The counts come from the caller, but the state of the shields is read here, and either
 * can make the card look active. A shield that hasn't been read yet counts as off.
 */
import { localize } from '@/localization/localize';
import { ProtectionReportInnerCard } from '@/ui/cards/ProtectionReportInnerCard';
import { useShields } from '../parts/useShields';
import type { ProtectionReportCounts } from './fetchReports';
import { ReportCard, ReportLink, TileRow } from './ReportCard';
import { icons } from './reportIcons';

const label = localize('LABEL');

const findings = {
  app: {
    found: { Icon: icons.Apps, text: label('Malicious apps detected') },
    off: { Icon: icons.AppsOff, text: label('App Install Shield disabled') },
  },
  file: {
    found: { Icon: icons.Files, text: label('Malicious files detected') },
    off: { Icon: icons.FilesOff, text: label('File Shield disabled') },
  },
  web: {
    found: { Icon: icons.Sites, text: label('Malicious sites blocked') },
    off: { Icon: icons.SitesOff, text: label('Web Shield disabled') },
  },
};

function FindingTile({
  of,
  count,
  isOn = false,
}: {
  of: keyof typeof findings;
  count: number;
  isOn?: boolean;
}) {
  // Findings outlive the shield: with a count of 2 and the shield off, the tile still says what
  // was found, and only with 0 does it say that the shield is disabled.
  const look = findings[of][count === 0 && !isOn ? 'off' : 'found'];
  return <ProtectionReportInnerCard {...look} count={count} enabled={isOn} />;
}

function scannedCaption({ appsScanned, filesScanned }: ProtectionReportCounts): string {
  // With 12 apps and 0 files the caption names apps alone; when both are 0, it falls through to
  // the one that names both.
  if (appsScanned > 0 && filesScanned === 0) return label('Total apps scanned');
  if (filesScanned > 0 && appsScanned === 0) return label('Total files scanned');
  return label('Total apps and files scanned');
}

export function AntivirusReportCard({
  counts,
  onEnableFeaturesClicked,
}: {
  counts: ProtectionReportCounts;
  onEnableFeaturesClicked: () => void;
}) {
  const { maliciousAppsCount, maliciousFilesCount, maliciousSitesCount } = counts;
  const { app, file, web } = useShields();
  const shieldsOn = [app, file, web].filter(Boolean).length;
  const scanned = counts.appsScanned + counts.filesScanned;
  // One finding or one shield is enough for all three finding tiles. Scans alone, say 40 files
  // with no shield on and nothing found, leave this false and isActive true, so just the main tile
  // shows, with its 40.
  const isDetailed = shieldsOn > 0 || maliciousAppsCount + maliciousFilesCount + maliciousSitesCount > 0;
  const isActive = isDetailed || scanned > 0;

  return (
    <ReportCard title={localize('TITLE')('Antivirus')}>
      <TileRow>
        <ProtectionReportInnerCard
          Icon={isActive ? icons.Antivirus : icons.AntivirusOff}
          count={scanned}
          enabled={isActive}
          text={isActive ? scannedCaption(counts) : label('Antivirus disabled')}
        />
        {isDetailed && <FindingTile of="app" count={maliciousAppsCount} isOn={app} />}
      </TileRow>
      {isDetailed && (
        <TileRow>
          <FindingTile of="file" count={maliciousFilesCount} isOn={file} />
          <FindingTile of="web" count={maliciousSitesCount} isOn={web} />
        </TileRow>
      )}
      {shieldsOn < 3 && (
        <ReportLink
          text={shieldsOn > 0 ? label('Enable additional Antivirus features') : label('Enable Antivirus')}
          onPress={onEnableFeaturesClicked}
        />
      )}
    </ReportCard>
  );
}
