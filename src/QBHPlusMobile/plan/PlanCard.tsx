/*
 * Draws one card of the plan and, where the card asks for it, puts a warning between the tap and
 * its action. Without warningDialog a tap calls onPress at once. With it, the tap only sets
 * isWarning; WarningDialog then clears the flag on either answer and calls onPress on consent.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { FlatCard } from '@/ui/cards/FlatCard';
import { Headline } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { WarningDialog } from './WarningDialog';

export interface PlanCardRecord {
  label: string;
  icon: ReactNode;
  onPress: () => void;
  /** Asked before the card does anything. */
  warningDialog?: { type: 'external-login'; analyticsIdentifier: string };
  disabled: boolean;
}

/** One place of the home plan: an icon above its name, two cards in a row. */
export function PlanCard({ label, icon, onPress, warningDialog, disabled }: PlanCardRecord) {
  const theme = useTheme();
  // The theme keeps the radius as text. parseFloat drops a unit, so that '8px' would give 8, a
  // number React Native can use.
  const look = {
    backgroundColor: theme.colors.cardViewColor,
    borderRadius: Number.parseFloat(theme.styles.borderRadius),
  };
  // Kept in each card, so that a tap on one doesn't open the warning of another.
  const [isWarning, setWarning] = useState(false);
  return (
    <View style={[styles.half, disabled && styles.disabled]}>
      <Touchable
        disabled={disabled}
        style={styles.fill}
        onPress={warningDialog ? () => setWarning(true) : onPress}
      >
        <FlatCard style={[styles.fill, look]}>
          <View style={styles.column}>
            <View style={styles.icon}>{icon}</View>
            <Headline style={styles.label}>{label}</Headline>
          </View>
        </FlatCard>
      </Touchable>
      {warningDialog && (
        <WarningDialog
          visible={isWarning}
          dismissDialog={() => setWarning(false)}
          onConfirm={onPress}
          analyticsId={warningDialog.analyticsIdentifier}
        />
      )}
    </View>
  );
}

/**
 * Padding counts within the width in React Native, so two halves fill a row exactly, with 4 + 4 =
 * 8 between the cards. A margin would come on top of the 50 % and make the pair too wide for one
 * row.
 */
const styles = StyleSheet.create({
  half: { width: '50%', padding: 4 },
  fill: { flexGrow: 1 },
  disabled: { opacity: 0.5 },
  column: { alignItems: 'center', padding: 8 },
  icon: { height: 64, margin: 8, justifyContent: 'center' },
  label: { margin: 8, textAlign: 'center' },
});
