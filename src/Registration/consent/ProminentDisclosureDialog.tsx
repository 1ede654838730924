/*
 * Asks for a go-ahead on the use of contact data, in a modal over the agreement. It stores nothing
 * and only reports the answer: cancelling returns to the list, continuing lets the list submit.
 * The wording depends on whether users can register, the layout on the text size.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { TextButton } from '@/ui/buttons/TextButton';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { useDimensions } from '@/ui/screen/useDimensions';
import { Body, Title3 } from '@/ui/text/typography';

interface ProminentDisclosureDialogProps {
  visible: boolean;
  /**
   * Also called when the overlay is dismissed, so closing the dialog in that way never counts as
   * agreeing.
   */
  onCancel: () => void;
  onContinue: () => void;
}

/** Says what the user's contact data is for, before any consent is stored. */
export function ProminentDisclosureDialog({ visible, onCancel, onContinue }: ProminentDisclosureDialogProps) {
  // A scale of exactly 1.5 still keeps the buttons side by side.
  const isTextLarge = useDimensions().window.fontScale > 1.5;
  const title = localize('TITLE')('This app requires contact information');
  const label = localize('LABEL');
  // Both buttons are built once and placed by either layout. In a row, Continue comes last, at the
  // right; stacked, it comes first, on top.
  const cancel = <TextButton text={localize('BUTTON')('Cancel')} onPress={onCancel} />;
  const proceed = <TextButton text={localize('BUTTON')('Continue')} onPress={onContinue} />;
  // The email is mentioned only where registration is allowed. Each variant is a complete text,
  // since the whole text is what `localize` receives.
  return (
    <ModalOverlay
      visible={visible}
      onDismiss={onCancel}
      role="alertdialog"
      accessibilityLabel={title}
      style={styles.box}
    >
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <Title3 accessibilityRole="header">{title}</Title3>
        <Body style={styles.text}>
          {whiteLabelConfiguration.isUserRegistrationAllowed
            ? label(
                'Your phone number and email will be used to verify account services and eligibility in certain programs. We also use this contact data for diagnostic and analytic purposes.',
              )
            : label(
                'Your phone number will be used to verify account services and eligibility in certain programs. We also use this contact data for diagnostic and analytic purposes.',
              )}
        </Body>
        {isTextLarge ? (
          <View style={styles.stacked}>
            {proceed}
            {cancel}
          </View>
        ) : (
          <View style={styles.row}>
            {cancel}
            {proceed}
          </View>
        )}
      </ScrollView>
    </ModalOverlay>
  );
}

/**
 * Without `flexGrow: 0` the scroll view would take up spare height; this way the box is as high as
 * its text and scrolls only when there is too little room.
 */
const styles = StyleSheet.create({
  box: { width: '90%', padding: 24 },
  scroll: { flexGrow: 0 },
  // The buttons' touch areas reach below their texts, and would make a short text scroll.
  content: { paddingBottom: 6 },
  text: { marginVertical: 16 },
  row: { flexDirection: 'row', justifyContent: 'flex-end' },
  stacked: { alignItems: 'flex-end' },
});
