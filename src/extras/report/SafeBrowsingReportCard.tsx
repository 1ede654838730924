/*
 * Shows how many sites were blocked, and a link to turn Safe Browsing on while it is off or its
 * state hasn't been read.
 */
import { localize } from '@/localization/localize';
import { isSafeBrowsingOn } from '@/security/webShieldState';
import { ProtectionReportInnerCard } from '@/ui/cards/ProtectionReportInnerCard';
import { useReadOnFocus } from '@/ui/navigation/useReadOnFocus';
import { ReportCard, ReportLink } from './ReportCard';
import { icons } from './reportIcons';

const label = localize('LABEL');

export function SafeBrowsingReportCard({
  sitesBlocked,
  onEnableFeaturesClicked,
}: {
  sitesBlocked: number;
  onEnableFeaturesClicked: () => void;
}) {
  const isConnected = useReadOnFocus(isSafeBrowsingOn) ?? false;
  // Past blocks keep the tile active after a switch-off: with 3 sites blocked and no connection,
  // it shows the 3 and the link comes below it.
  const isActive = sitesBlocked > 0 || isConnected;
  return (
    <ReportCard title={localize('TITLE')('Safe Browsing')}>
      <ProtectionReportInnerCard
        Icon={isActive ? icons.Sites : icons.SitesOff}
        count={sitesBlocked}
        enabled={isActive}
        text={isActive ? label('Malicious sites blocked') : label('Safe Browsing disabled')}
      />
      {!isConnected && <ReportLink text={label('Enable Safe Browsing')} onPress={onEnableFeaturesClicked} />}
    </ReportCard>
  );
}
