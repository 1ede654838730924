/*
 * Draws an amount of money below a line of text, and a card with the details of a device. Both
 * only render their props. A detail that is missing keeps its row and shows N/A, so the card can
 * be drawn before everything is known about the device.
 */
import { StyleSheet, View } from 'react-native';
import { DeviceType } from '@/config/deviceKinds';
import type { DeviceInformation } from '@/config/routes/tradeIn';
import { localize } from '@/localization/localize';
import { FlatCard } from '@/ui/cards/FlatCard';
import { Body, Headline, LargePrimaryColorText, Title3 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * Writes the number as it is, with no rounding or padding: 150 gives $150, and 99.5 gives $99.5.
 */
export const dollars = (amount: number) => `$${amount}`;

/**
 * The view is accessible as a whole, so a screen reader reads the lead and the amount as one item.
 */
export const Amount = ({ lead, amount }: { lead: string; amount: number }) => (
  <View accessible style={styles.amount}>
    <Title3 style={styles.centred}>{lead}</Title3>
    <LargePrimaryColorText>{dollars(amount)}</LargePrimaryColorText>
  </View>
);

export const PlainCard = styled(FlatCard, { backgroundColor: theme.colors.cardBackgroundColor });

interface DeviceDetailsProps {
  deviceType?: DeviceType;
  deviceIdentityNumber?: string;
  deviceInformation?: DeviceInformation;
}

/**
 * Only a watch has the case type in place of storage and IMEI. A phone, a tablet and an absent
 * type all get the other two rows.
 */
export const DeviceDetails = ({
  deviceType,
  deviceIdentityNumber,
  deviceInformation: device,
}: DeviceDetailsProps) => (
  <View style={styles.details}>
    <Headline accessibilityRole="header">{title('\nDevice information')}</Headline>
    <PlainCard>
      <View accessible style={styles.rows}>
        <DeviceInfoItem label={label('Brand')} value={device?.make} />
        <DeviceInfoItem label={label('Model')} value={device?.model} />
        {deviceType === DeviceType.Watch ? (
          <DeviceInfoItem label={label('Case Type')} value={device?.material} />
        ) : (
          <>
            <DeviceInfoItem label={label('Storage')} value={device?.storageSize} />
            <DeviceInfoItem label={label('IMEI')} value={deviceIdentityNumber} />
          </>
        )}
      </View>
    </PlainCard>
  </View>
);

/**
 * The fallback uses || and not ??, so an empty string shows N/A just as null and undefined do.
 */
const DeviceInfoItem = ({ label: name, value }: { label: string; value?: string | null }) => (
  <View style={styles.row}>
    <Body>{name}</Body>
    <Body style={styles.value}>{value || title('N/A')}</Body>
  </View>
);

const styles = StyleSheet.create({
  amount: { alignItems: 'center', gap: 4 },
  centred: { textAlign: 'center' },
  details: { gap: 12, marginTop: -12 },
  rows: { padding: 16, gap: 12 },
  row: { flexDirection: 'row', gap: 16 },
  value: { flex: 1, textAlign: 'right' },
});
