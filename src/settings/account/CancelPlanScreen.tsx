/*
 * Tells the user how to cancel the plan, beside a decorative picture. The sentence and its
 * tappable phrase are translated once, when the module loads. The screen passes them on with the
 * action that opens the coverage documents, and gets back either props for a tappable sentence or
 * a plain instruction to draw.
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { DocumentsPicture } from '@/protection/DocumentsPicture';
import { getCancelCoverageInstructions } from '@/protection/getCancelCoverageInstructions';
import { useCoverageDocumentsAction } from '@/protection/useCoverageDocumentsAction';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { TouchableSubstring } from '@/ui/text/TouchableSubstring';
import { Body } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

const label = localize('LABEL');
const substring = label('review your protection documents');
/**
 * The translated phrase is inserted into the translated sentence, so `substring` occurs in `text`
 * letter for letter in each language.
 */
const text = label('To cancel your plan, you will need to {{underlinedCancelSubstring}}.', {
  underlinedCancelSubstring: substring,
});

export function CancelPlanScreen() {
  const maybeAction = useCoverageDocumentsAction({ navigation: useAppNavigation() });
  // When `touchableProps` is set it is drawn and the static text is left out; otherwise the static
  // text is the whole instruction.
  const { staticInstructionText, touchableProps } = getCancelCoverageInstructions({
    actionableProps: { maybeAction, actionableBody: { text, substring } },
  });
  return (
    <Screen>
      <View aria-hidden style={styles.picture}>
        <DocumentsPicture />
      </View>
      {touchableProps ? <TouchableSubstring {...touchableProps} /> : <Body>{staticInstructionText}</Body>}
    </Screen>
  );
}

const Screen = styled(View, { flex: 1, padding: 16, backgroundColor: theme.colors.backgroundColor });

const styles = StyleSheet.create({ picture: { alignItems: 'center', marginTop: 16, marginBottom: 24 } });
