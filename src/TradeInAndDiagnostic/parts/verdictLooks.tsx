/*
 * Defines how passed, failed and skipped results look, and two ways to draw such a look: a large
 * round sign and a tinted row. Both take the whole look as one prop, so neither needs a case per
 * result.
 */
import Check from 'lucide-react-native/icons/circle-check';
import Skip from 'lucide-react-native/icons/circle-minus';
import Alert from 'lucide-react-native/icons/triangle-alert';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconComponent, lineIcon } from '@/ui/icons/icon';

export interface VerdictLook {
  Icon: IconComponent;
  /**
   * Colours the sign alone; text in a band is styled by the caller, for which `onVerdict` is
   * meant.
   */
  color: string;
  background: string;
}

/**
 * The colours are fixed rather than taken from the theme, so a dark sign stays on a pale ground in
 * either scheme.
 */
export const passedLook = { Icon: lineIcon(Check), color: '#137333', background: 'rgba(204,239,214,1)' };
export const failedLook = { Icon: lineIcon(Alert), color: '#B3261E', background: '#f2dede' };
export const skippedLook = { Icon: lineIcon(Skip), color: '#4A5557', background: '#DBE1E2' };

/** The backgrounds stay light in a dark scheme, so the text on them stays dark. */
export const onVerdict = { flex: 1, color: '#000' };

/** The large round sign above a verdict. */
export const VerdictBadge = ({ look: { Icon, color, background } }: { look: VerdictLook }) => (
  <View style={[styles.badge, { backgroundColor: background }]}>
    <Icon width={52} height={52} fill={color} />
  </View>
);

/** A tinted row that begins with the sign. */
export const VerdictBand = ({
  look: { Icon, color, background },
  children,
}: PropsWithChildren<{ look: VerdictLook }>) => (
  <View style={[styles.band, { backgroundColor: background }]}>
    <Icon fill={color} />
    {children}
  </View>
);

/**
 * A radius of 48, half the side of 96, makes the badge a circle.
 */
const styles = StyleSheet.create({
  badge: {
    width: 96,
    height: 96,
    borderRadius: 48,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  band: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 12 },
});
