/*
 * Lists the networks that the user has chosen to trust and lets each be removed after a question.
 * The list belongs to the SDK; the component holds a copy and reads it anew after a removal
 * instead of editing it. An empty list leads back to the scan.
 */
import { useCallback, useEffect, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { AvastWifiSecuritySdk as sdk } from '@/platform/wifiSecurity';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { WarningTriangleIcon } from '@/ui/icons/WarningTriangleIcon';
import { Container } from '@/ui/screen/Container';
import { ErrorView } from '@/ui/screen/ErrorView';
import { CardList } from '../../shared/CardList';
import { EmptyView } from '../../shared/EmptyView';
import { IssueCard } from '../../shared/IssueCard';
import { UndoTrustedNetworkTappedEvent } from '../wifiSecurityEvents';

const label = localize('LABEL');
const button = localize('BUTTON');

/**
 * The count picks the plural form. headingOf(0) is also the title of the empty view.
 */
const headingOf = (count: number) =>
  label(
    { other: '{{count}} Trusted Networks', zero: '0 Trusted Networks ', one: '1 Trusted Network' },
    { count },
  );

export function TrustedNetworksScreen({ navigation }: ScreenProps<'TrustedNetworksScreen'>) {
  // One state holds either the list or a word that tells why there is none, so typeof is enough to
  // tell them apart.
  const [ssids, setSsids] = useState<string[] | 'loading' | 'failed'>('loading');
  // Its identity is stable, so the effect below loads once on mounting. The same function serves
  // the retry and the reload after a removal.
  const updateTrustedList = useCallback(() => {
    sdk.getWhitelistedSSIDs().then(setSsids, () => setSsids('failed'));
  }, []);
  useEffect(updateTrustedList, [updateTrustedList]);

  function undo(ssid: string): void {
    analytics.trackEvent(UndoTrustedNetworkTappedEvent(ssid));
    // A failed deletion is swallowed before the reload, so the list is read again either way and
    // shows what the SDK still holds.
    void (async () => sdk.deleteWhitelistedSSID(ssid))().catch(ignore).then(updateTrustedList);
  }

  function showUndoAlert(ssid: string): void {
    systemAlert.alert(ssid, label('Do you want to undo trusted network?'), [
      { text: button('Cancel'), style: 'cancel' },
      { text: button('Confirm'), onPress: () => undo(ssid) },
    ]);
  }

  // Without a name there is nothing to remove, so no question is asked.
  const onUndoClick = (ssid: string) => void (ssid && showUndoAlert(ssid));

  // While loading, the container stays empty; only a failure fills it.
  if (typeof ssids === 'string') {
    return <Container>{ssids === 'failed' && <ErrorView retryAction={updateTrustedList} />}</Container>;
  }
  return (
    <CardList
      heading={headingOf(ssids.length)}
      cards={ssids.map((ssid) => (
        <IssueCard
          key={ssid}
          title={ssid}
          icon={<WarningTriangleIcon />}
          description={label('This network was detected as not secure.')}
          primaryButtonTitle={button('Undo')}
          onClickPrimaryButton={onUndoClick}
        />
      ))}
      empty={
        <EmptyView
          title={headingOf(0)}
          btnTitle={button('Back to Network Scan')}
          onActionPress={() => navigation.goBack()}
        />
      }
    />
  );
}
