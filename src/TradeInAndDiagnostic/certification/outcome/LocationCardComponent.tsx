/*
 * A card that opens the store locator on the web. The address comes from the feature
 * configuration, and each press is reported to analytics.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { useFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { Card } from '@/ui/cards/Card';
import { Chevron } from '@/ui/icons/Chevron';
import { lineIcon } from '@/ui/icons/icon';
import { Headline } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { openWebUrl } from '@/ui/web/openWebUrl';

const PinIcon = lineIcon(MapPin);
const locateStore = localize('TITLE')('Locate a YELTO store');

/**
 * A function, so that each press sends an event object of its own.
 */
const StoreLocatorTappedEvent = (): AnalyticsEvent => ({ name: 'Store locator tapped' });

export function LocationCardComponent() {
  const { colors } = useTheme();
  // Undefined when the feature isn't configured; the card is still drawn then.
  const storeUrl = useFeatures().storeLocatorFeature?.storeUrl;
  function locate(): void {
    // Tracked before the address is looked at, so the event counts presses and not opened pages.
    // Without an address the press ends here, and a page that fails to open is passed over
    // silently.
    analytics.trackEvent(StoreLocatorTappedEvent());
    if (storeUrl) openWebUrl(storeUrl).catch(ignore);
  }
  return (
    <Card style={{ borderWidth: 1, borderColor: colors.locationCardBorder }} onPress={locate}>
      <View style={styles.row}>
        <PinIcon width={32} height={32} fill={colors.primary} />
        <Headline style={styles.title}>{locateStore}</Headline>
        <Chevron />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 19 },
  title: { flex: 1 },
});
