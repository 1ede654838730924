/*
 * Draws a document's row from two separate touch areas: a checkbox that changes the consent and a
 * link that opens the text. The row keeps no state; ticks and taps go to the callbacks. The star
 * in the name is shown to the eye, while screen readers hear "Required" in the hint instead.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { lineIcon } from '@/ui/icons/icon';
import { Separator } from '@/ui/text/Separator';
import { Body } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { Checkbox } from './Checkbox';

interface LegalButtonProps {
  /** The document's name; a star marks one that has to be accepted. */
  text: string;
  /**
   * Counted from 0, while the hint counts from 1: index 0 of 3 is read as "1 of 3".
   */
  index: number;
  total: number;
  agreedTo: boolean;
  /**
   * False greys out the box only; the document can still be opened.
   */
  canAgreeTo: boolean;
  setAgreedTo: (isOn: boolean) => void;
  onOpen: () => void;
  testID: string;
}

const Chevron = lineIcon(ChevronRight);

/** A document: the box accepts it, its name opens it. */
export function LegalButton({
  text,
  index,
  total,
  agreedTo,
  canAgreeTo,
  setAgreedTo,
  onOpen,
  testID,
}: LegalButtonProps) {
  const { colors } = useTheme();
  // Not every theme has a divider colour.
  const lineColor = colors.divider ?? colors.separator;
  const label = localize('LABEL');
  // A name such as "Terms*" is read out as "Terms". The hint below looks for the star in the
  // untouched `text`, as it is gone here.
  const accessibleText = text.replaceAll('*', '');
  const place = { accessibleText, checkboxPosition: String(index + 1), total: String(total) };
  // Each row draws the line above itself, and the last one also the line below, so 3 rows have 4
  // lines and none is doubled.
  return (
    <>
      <Separator color={lineColor} />
      <View style={styles.row}>
        <Checkbox
          testID={testID}
          accessibilityLabel={label('{{accessibleText}}.', { accessibleText })}
          accessibilityHint={
            text.includes('*')
              ? label('Agree to the {{accessibleText}}, {{checkboxPosition}} of {{total}}. Required.', place)
              : label('Agree to the {{accessibleText}}, {{checkboxPosition}} of {{total}}.', place)
          }
          selected={agreedTo}
          disabled={!canAgreeTo}
          onValueChange={setAgreedTo}
        />
        <Touchable
          accessibilityRole="link"
          accessibilityLabel={accessibleText}
          accessibilityHint={label('View the {{accessibleText}}.', { accessibleText })}
          onPress={onOpen}
          style={styles.link}
        >
          <Body style={styles.name}>{text}</Body>
          <Chevron fill={colors.chevronColor} />
        </Touchable>
      </View>
      {index === total - 1 && <Separator color={lineColor} />}
    </>
  );
}

/**
 * The link fills the width beside the box, and the name fills the link, which pushes the chevron
 * to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 24 },
  link: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  name: { flex: 1 },
});
