/*
 * Places the claim, policy and carrier dialogs side by side and shows the one whose option is
 * selected. The parent owns the selection: undefined hides them all, and onDismiss is what each
 * dialog calls to have it cleared. The policy and carrier dialogs exist only when their info does,
 * so choosing such an option without it shows nothing.
 */
import { launchFileAClaim } from '@/claims/launchFileAClaim';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { useFeatures } from '@/services/features/features';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { useLiveHelpActions } from '../actions/useLiveHelpActions';
import type { LiveHelpState } from '../actions/useLiveHelpState';
import { TechSupportOption } from '../techSupportOption';
import { CarrierSupportModal } from './CarrierSupportModal';
import { ClaimsViaSupportModal } from './ClaimsViaSupportModal';
import { PolicySupportModal } from './PolicySupportModal';

/**
 * The type is left out because the selected option alone decides which dialog shows.
 */
interface OptionModalsProps extends Omit<LiveHelpState, 'type'> {
  selected: TechSupportOption | undefined;
  onDismiss: () => void;
  navigation: AppNavigation;
}

/** The dialogs behind the options of the support button. */
export function OptionModals({
  selected,
  carrierInfo,
  policySupportInfo,
  onDismiss,
  navigation,
}: OptionModalsProps) {
  const { claimFilingFeature } = useFeatures();
  // These start the calls; the numbers to dial come from policySupportInfo and carrierInfo.
  const { onCarrierCall, onClaimsCall } = useLiveHelpActions();
  return (
    <>
      <ClaimsViaSupportModal
        visible={selected === TechSupportOption.CLAIMS}
        onDismiss={onDismiss}
        whitelabelName={whiteLabelConfiguration.whiteLabelName}
        onStartButtonPress={() => launchFileAClaim(navigation, claimFilingFeature, 'File a Claim FAB Option')}
      />
      {policySupportInfo && (
        <PolicySupportModal
          visible={selected === TechSupportOption.POLICY}
          onDismiss={onDismiss}
          isEnrolled={policySupportInfo.isEnrolled}
          onCall={() => onClaimsCall(policySupportInfo.phoneNumber)}
        />
      )}
      {carrierInfo && (
        <CarrierSupportModal
          visible={selected === TechSupportOption.CARRIER}
          onDismiss={onDismiss}
          carrierName={carrierInfo.name}
          onCall={() => onCarrierCall(carrierInfo.name, carrierInfo.phoneNumber)}
        />
      )}
    </>
  );
}
