/*
 * Ends the list with the error text and the button that agrees. Whether the button can be pressed
 * and what a press does is up to the list.
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { ErrorText } from '@/ui/forms/RegistrationFormStyles';

interface ListFooterProps {
  /**
   * True until the required documents are accepted.
   */
  disabled: boolean;
  /**
   * Kept apart from `disabled`: it shows progress on a button that was rightly pressed.
   */
  isSaving: boolean;
  errorMessage?: string;
  onPress: () => void;
}

export function ListFooter({ disabled, isSaving, errorMessage, onPress }: ListFooterProps) {
  const title = localize('BUTTON')('Agree & Continue');
  // The error stands directly above the button, where the user has just tapped.
  return (
    <View style={styles.footer}>
      <ErrorText>{errorMessage}</ErrorText>
      <DarkButton
        submitType
        testID="continue-button"
        title={title}
        accessibilityLabel={title}
        accessibilityHint={localize('LABEL')('Tap to continue.')}
        disabled={disabled}
        isLoading={isSaving}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { width: '80%', alignSelf: 'center', marginVertical: 12 },
});
