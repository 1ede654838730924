/*
 * Shows a checkbox beside a text in which one phrase is a link. The parent owns the ticked state,
 * and opening the document doesn't change it.
 */
import { StyleSheet, View } from 'react-native';
import { InlineLink } from '@/ui/text/InlineLink';
import { Body } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { Checkbox } from '../consent/Checkbox';

interface DescriptiveCheckboxProps {
  text: string;
  /** The part of the text that opens the document; it follows a translation that lacks it. */
  hyperLinkText: string;
  onOpen: () => void;
  agreedTo: boolean;
  setAgreedTo: (isOn: boolean) => void;
  testID: string;
}

export function DescriptiveCheckbox({
  text,
  hyperLinkText,
  onOpen,
  agreedTo,
  setAgreedTo,
  testID,
}: DescriptiveCheckboxProps) {
  const { colors } = useTheme();
  // Splitting 'I have read X and agree' at X gives 'I have read ' and [' and agree']. If the
  // phrase is missing, the whole text lands in before and the link comes last; if it occurs again,
  // the join below puts the later ones back as plain text.
  const [before, ...after] = text.split(hyperLinkText);
  return (
    <View style={styles.row}>
      <Checkbox testID={testID} accessibilityLabel={text} selected={agreedTo} onValueChange={setAgreedTo} />
      <Body style={styles.text}>
        {before}
        <InlineLink onPress={onOpen} style={{ color: colors.primary }}>
          {hyperLinkText}
        </InlineLink>
        {after.join(hyperLinkText)}
      </Body>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  text: { flex: 1 },
});
