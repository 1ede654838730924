/*
 * Draws the row for electronic consent and decides where it leads by asking the gateway first. A
 * press and a matching link take the same path: the overlay goes up, the consent for the line
 * number is fetched, the overlay comes down, and the answer picks the alert or one of two screens.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { actionOpenEConsent } from '@/config/linkActions';
import type { RouteParams } from '@/config/routes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { useAppInstall } from '@/services/account/useAppInstall';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { showNetworkErrorAlert } from '@/ui/alerts/showNetworkErrorAlert';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { SettingsDetailItem } from '../list/SettingsDetailItem';
import { ECONSENT_NOT_FOUND, getMiskelConsent } from './getMiskelConsent';

interface ElectronicConsentListItemProps {
  navigation: AppNavigation;
  /** Of the settings; a link may have opened them for this row. */
  params: RouteParams['Settings'];
}

/** Leads to the choice between paper and phone, or to taking it back. */
export function ElectronicConsentListItem({ navigation, params }: ElectronicConsentListItemProps) {
  const lineNumber = useAppInstall()?.lineNumber ?? '';
  const [isAsking, setAsking] = useState(false);

  const open = async () => {
    setAsking(true);
    const consent = await getMiskelConsent(lineNumber, 'MobileNumber');
    setAsking(false);
    // Null means that the question failed, so the user stays here with an alert. No record, or
    // 'No', leads to the choice; another answer, such as 'Yes', leads to the authorisation screen
    // with the level on file.
    if (!consent) showNetworkErrorAlert();
    else if (consent === ECONSENT_NOT_FOUND || consent.consented === 'No') {
      navigation.navigate('ElectronicConsentScreen', { isFromSettings: true });
    } else {
      navigation.navigate('EconsentAuthorisation', { eConsentLevel: consent.consentLevel });
    }
  };

  // Lets the effect call the latest open, with the current line number, without running again at
  // each drawing because open is a new function.
  const openForLink = useEffectEvent(open);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link that is opened once more brings new parameters
  useEffect(() => {
    if (params?.action === actionOpenEConsent) void openForLink();
  }, [params, lineNumber]);

  return (
    <>
      {whiteLabelConfiguration.isElectronicConsentEnabled && (
        <SettingsDetailItem title={localize('LABEL')('Electronic Consent')} onPress={open} />
      )}
      <LoadingOverlay visible={isAsking} />
    </>
  );
}
