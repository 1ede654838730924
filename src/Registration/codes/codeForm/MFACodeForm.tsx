/*
 * Lays out a one-time code entry: title, prompt, digits, error, a secondary action and the main
 * button. It holds no state of its own: the code comes in as a prop and each edit goes out through
 * onCodeChange, so the parent must store it for the digits to change. What a press does, and when
 * something is loading, is up to the parent as well.
 */
import { StyleSheet, View } from 'react-native';
import { Announced } from '@/ui/accessibility/Announced';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { TextButton } from '@/ui/buttons/TextButton';
import { BottomView, Container, FlexContainer, Title } from '@/ui/forms/RegistrationFormStyles';
import { RotationSegment } from '@/ui/loading/RotationSegment';
import { Body, Callout, Caption1 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { OneTimeCode } from './OneTimeCode';

interface MFACodeFormProps {
  formTitle?: string;
  formPrompt?: string;
  codeLength: number;
  code: string;
  /**
   * Gets the new code as a whole, to be passed back in as code.
   */
  onCodeChange: (code: string) => void;
  errorMessage?: string;
  /** Stands above the link. */
  secondaryActionPrompt?: string;
  /**
   * Without this text there is no link, and onPressSecondaryButton can't be called.
   */
  secondaryButtonText?: string;
  onPressSecondaryButton: () => void;
  disableSecondaryButton?: boolean;
  /**
   * Adds the spinner below the link and doesn't replace it; to hide or block the link, the parent
   * changes its text or disables it.
   */
  showSecodaryActivityIndicator?: boolean;
  primaryButtonText: string;
  /**
   * Called whatever the length of the code, as the form doesn't compare it with codeLength; that
   * check belongs to the parent.
   */
  onPressPrimaryButton: () => void;
  showPrimaryActivityIndicator?: boolean;
  /** Tells how high the button's area is, so that toasts can stand above it. */
  onPrimaryButtonLayout?: (area: { height: number }) => void;
  testID?: string;
}

/** Takes a one-time code. */
export function MFACodeForm({
  formTitle,
  formPrompt,
  codeLength,
  code,
  onCodeChange,
  errorMessage,
  secondaryActionPrompt,
  secondaryButtonText,
  onPressSecondaryButton,
  disableSecondaryButton,
  showSecodaryActivityIndicator,
  primaryButtonText,
  onPressPrimaryButton,
  showPrimaryActivityIndicator,
  onPrimaryButtonLayout,
  testID,
}: MFACodeFormProps) {
  const { colors } = useTheme();
  // The alert stays mounted without a message, so a new error changes its content instead of
  // adding an element. The layout handler runs again whenever the button's area changes its size,
  // which keeps the reported height current.
  return (
    <Container testID={testID}>
      <FlexContainer>
        {formTitle && <Title>{formTitle}</Title>}
        {formPrompt && <Callout>{formPrompt}</Callout>}
        <OneTimeCode
          length={codeLength}
          digitHeight={64}
          code={code}
          onCodeChange={onCodeChange}
          style={styles.code}
        />
        <Announced
          as={Caption1}
          accessibilityRole="alert"
          style={[styles.error, { color: colors.redErrorColor }]}
        >
          {errorMessage}
        </Announced>
        {secondaryActionPrompt && <Body style={styles.question}>{secondaryActionPrompt}</Body>}
        {secondaryButtonText && (
          <TextButton
            text={secondaryButtonText}
            onPress={onPressSecondaryButton}
            disabled={disableSecondaryButton}
          />
        )}
        {showSecodaryActivityIndicator && (
          <View style={styles.indicator}>
            <RotationSegment
              scanning
              circleRadius={24}
              rate={900}
              segmentWidth={2}
              color={colors.primaryMain}
              width={100}
              height={100}
              absoluteOffset={0}
            />
          </View>
        )}
        <BottomView onLayout={({ nativeEvent }) => onPrimaryButtonLayout?.(nativeEvent.layout)}>
          <DarkButton
            title={primaryButtonText}
            onPress={onPressPrimaryButton}
            isLoading={showPrimaryActivityIndicator}
          />
        </BottomView>
      </FlexContainer>
    </Container>
  );
}

/**
 * The box of the indicator is as large as the 100 by 100 given to RotationSegment, and has to
 * change along with it.
 */
const styles = StyleSheet.create({
  code: { marginTop: 24, marginBottom: 8 },
  error: { fontWeight: '400' },
  question: { textAlign: 'center', marginTop: 24 },
  indicator: { width: 100, height: 100, alignSelf: 'center' },
});
