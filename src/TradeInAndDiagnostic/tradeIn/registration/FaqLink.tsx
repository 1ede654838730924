/*
 * Draws an underlined link to a help page in the theme's primary colour, and on a press records
 * the address and opens it.
 */
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Body } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { TradeInExternalLinkOpenedEvent } from '../../tradeInEvents';

export function FaqLink({ url }: { url: string }) {
  const { colors } = useTheme();
  const open = () => {
    analytics.trackEvent(TradeInExternalLinkOpenedEvent(url));
    // The event is already sent by now, so it counts presses and not pages that opened. A page
    // that can't be opened is passed over in silence; without the catch its rejection would go
    // unhandled.
    openWebUrl(url).catch(ignore);
  };
  return (
    <Touchable accessibilityRole="link" onPress={open} style={styles.link}>
      <Body style={[styles.text, { color: colors.primary }]}>
        {localize('LABEL')('Need help? Visit our FAQ page here')}
      </Body>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', marginVertical: 16 },
  text: { textAlign: 'center', textDecorationLine: 'underline' },
});
