/*
 * Explains what deleting the account does and doesn't do, and offers the button that starts it.
 * The state lives in `useAccountDeletion`, which supplies the button's handlers, the prompt's
 * props and the spinner. Once the account is deleted but the sign-out is still to be done, the
 * same button turns into a sign-out.
 */
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { useCoverageDocumentsAction } from '@/protection/useCoverageDocumentsAction';
import { useCarrier } from '@/services/carrier';
import { useFeatures } from '@/services/features/features';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { VerticalSpace } from '@/ui/text/VerticalSpace';
import { styled, theme } from '@/ui/theme/styled';
import { DeletionPrompt } from './DeletionPrompt';
import { DeletionWillNotSection, DeletionWillSection } from './deletionSections';
import { useAccountDeletion } from './useAccountDeletion';

const button = localize('BUTTON');

export function DeleteAccountScreen() {
  const { onPressDeleteAccount, onPressSignOut, showSpinner, prompt } = useAccountDeletion();
  const reviewDocuments = useCoverageDocumentsAction({ navigation: useAppNavigation() });
  // The bottom inset is added to the padding so that the button can scroll clear of the system's
  // home area: an inset of 34 gives 50. The prompt stays mounted throughout and is driven by its
  // `request` number alone.
  return (
    <Screen contentContainerStyle={{ padding: 16, paddingBottom: 16 + useSafeAreaInsets().bottom }}>
      <DeletionWillSection
        hasCloudBackup={useFeatures().synchronossFeature !== null}
        whitelabelAppName={whiteLabelConfiguration.whiteLabelName}
      />
      <DeletionWillNotSection
        appBrandingName={useCarrier().displayName}
        onReviewCancelDocuments={reviewDocuments}
      />
      <VerticalSpace height={40} />
      <DarkButton
        title={onPressSignOut ? button('Sign Out') : button('Delete Account')}
        onPress={onPressSignOut ?? onPressDeleteAccount}
      />
      <DeletionPrompt {...prompt} />
      <LoadingOverlay visible={showSpinner} />
    </Screen>
  );
}

const Screen = styled(ScrollView, { flex: 1, backgroundColor: theme.colors.backgroundColor });
