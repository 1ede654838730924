/*
 * Draws one carrier as a pressable card with its logo, its name or both, as the configuration
 * says. The box styles are exported for InviteLinkCard, so a change to them resizes both kinds of
 * card.
 */
import { StyleSheet, View } from 'react-native';
import type { CarrierConfiguration } from '@/config/tenantTypes';
import { Card } from '@/ui/cards/Card';
import { Illustration } from '@/ui/illustrations/Illustration';
import { Callout, Headline } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface CarrierCardProps {
  carrierKey: string;
  carrier: CarrierConfiguration;
  onPress: () => void;
}

/** Shows the carrier's logo; its name only where there is no logo or the carrier wants both. */
export function CarrierCard({ carrierKey, carrier, onPress }: CarrierCardProps) {
  const { logo, displayName, showDisplayName } = carrier;
  const { black } = useTheme().colors;
  // For the key 'Sky_Tel' the testID is 'carrier-card-sky_tel' and the spoken label 'Sky Tel'. The
  // logo shrinks from 80 to 56 when the name stands below it, as the padding leaves only 104 of
  // the 120 in height.
  return (
    <Card
      testID={`carrier-card-${carrierKey.toLowerCase()}`}
      accessibilityLabel={carrierKey.replaceAll('_', ' ')}
      accessibilityHint="Carrier"
      onPress={onPress}
      style={carrierCardStyle.card}
    >
      <View style={carrierCardStyle.content}>
        {logo && <Illustration name={logo} width={130} height={showDisplayName ? 56 : 80} />}
        {logo && showDisplayName && <Callout style={[styles.name, { color: black }]}>{displayName}</Callout>}
        {!logo && <Headline style={[styles.name, { color: black }]}>{displayName}</Headline>}
      </View>
    </Card>
  );
}

/**
 * Two cards of 48% fit in a row and leave 4% between them.
 */
export const carrierCardStyle = StyleSheet.create({
  card: { width: '48%', height: 120 },
  content: { height: 120, alignItems: 'center', justifyContent: 'center', padding: 8 },
});

const styles = StyleSheet.create({ name: { textAlign: 'center' } });
