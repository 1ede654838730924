/*
 * Supplies the "Needs Test" badge and the name for a kind of device, both shared by the pending
 * card in the list and the pending screen.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { Callout } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

const needsTest = localize('LABEL')('Needs Test');
const smartphone = localize('LABEL')('Smartphone');
const otherKinds: Record<string, string> = {
  TABL: localize('LABEL')('Tablet'),
  SMAR: localize('LABEL')('Smart Watch'),
};

/**
 * A code missing from the table counts as a smartphone: TABL gives "Tablet", an unlisted code
 * "Smartphone". Without a device type the result is undefined, so that nothing is claimed about a
 * device that isn't loaded yet.
 */
export const getDeviceTye = (deviceType?: { code: string } | null): string | undefined =>
  deviceType ? (otherKinds[deviceType.code] ?? smartphone) : undefined;

export const NeedsTestComponent = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Badge style={style}>
    <Dot />
    <Label>{needsTest}</Label>
  </Badge>
);

const Badge = styled(View, { marginTop: 10, flexDirection: 'row', alignItems: 'center' });
/**
 * A radius of half the side makes the square a circle, so the three numbers must change together.
 */
const Dot = styled(View, {
  width: 12,
  height: 12,
  borderRadius: 6,
  backgroundColor: theme.colors.NeedsTestCircleColor,
});
const Label = styled(Callout, { marginHorizontal: 8, fontSize: 12, color: '#3c4d6a' });
