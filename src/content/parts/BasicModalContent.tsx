/*
 * Lays out a title, a text and a dismiss button for a dialog; opening and closing the box is left
 * to the owner.
 */
import { StyleSheet, type TextStyle, View } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Body, Title3 } from '@/ui/text/typography';

/**
 * Holds what doesn't depend on the wording, so a component with fixed texts can take these props
 * and pass them on.
 */
export interface ModalContentProps {
  onDismiss: () => void;
  dismissButtonTestID?: string;
  textAlign?: TextStyle['textAlign'];
}

interface BasicModalContentProps extends ModalContentProps {
  title: string;
  body: string;
  /**
   * Without one the button reads "Dismiss" in the app's language.
   */
  dismissButtonLabel?: string;
}

const dismiss = localize('BUTTON')('Dismiss');

/** Fills a dialog box, margins included. */
export const BasicModalContent = ({
  title,
  body,
  dismissButtonLabel = dismiss,
  onDismiss,
  dismissButtonTestID,
  textAlign = 'center',
}: BasicModalContentProps) => (
  <View style={styles.content}>
    <Title3 accessibilityRole="header" style={{ textAlign }}>
      {title}
    </Title3>
    <Body style={{ textAlign }}>{body}</Body>
    <DarkButton title={dismissButtonLabel} onPress={onDismiss} testID={dismissButtonTestID} />
  </View>
);

const styles = StyleSheet.create({ content: { gap: 8, padding: 24, paddingBottom: 12 } });
