/*
 * Draws the consent checkbox beside its sentence, in which the terms and the privacy policy are
 * links to web pages. The sentence is kept in pieces that serve twice: joined, as the label of the
 * checkbox, and one by one, as the text on the screen. The parent holds the state of the box.
 */
import { StyleSheet, Text, View } from 'react-native';
import { BRELVIN_PRIVACY_URL, BRELVIN_TERMS_URL } from '@/config/environment';
import { localize } from '@/localization/localize';
import { Checkbox } from '@/ui/selection/Checkbox';
import { InlineLink } from '@/ui/text/InlineLink';
import { Body1 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { openPage } from '../parts/openPage';

const label = localize('LABEL');

/**
 * The spaces at the ends of the pieces matter, because the link texts are set right against them,
 * in the label and on the screen alike.
 */
const haveRead = label('I have read the ');
const terms = label('Trade-In Terms & Conditions');
const and = label(' and ');
const privacy = label('Trade-In Privacy Policy');
const confirmation = label(
  "I also confirm the details I've provided about my device and it's condition are accurate and true, otherwise the payment I receive from Brelvin may be adjusted accordingly.",
);

interface ConsentRowProps {
  isSelected: boolean;
  /**
   * Called through the checkbox alone; a press on the plain text beside it changes nothing.
   */
  onValueChange: (isSelected: boolean) => void;
}

/** The screen reader hears all of it from the box, and then only the links. */
export function ConsentRow(box: ConsentRowProps) {
  // The colour depends on the theme in use, so it is added here and not in the static styles.
  const link = [styles.link, { color: useTheme().colors.primary }];
  return (
    <View style={styles.row}>
      <Checkbox {...box} accessibilityLabel={`${haveRead}${terms}${and}${privacy} ${confirmation}`} />
      <View style={styles.texts}>
        <Body1>
          <Text aria-hidden>{haveRead}</Text>
          <InlineLink style={link} onPress={() => openPage(BRELVIN_TERMS_URL)}>
            {terms}
          </InlineLink>
          <Text aria-hidden>{and}</Text>
          <InlineLink style={link} onPress={() => openPage(BRELVIN_PRIVACY_URL)}>
            {privacy}
          </InlineLink>
          <Text aria-hidden>.</Text>
        </Body1>
        <Body1 aria-hidden>{confirmation}</Body1>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  texts: { flex: 1, gap: 16 },
  link: { textDecorationLine: 'underline' },
});
