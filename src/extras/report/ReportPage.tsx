/*
 * Lays out the page around the report's cards: a coloured strip under the status bar, then one
 * scroll view with the back arrow, the title and the children.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localize } from '@/localization/localize';
import { BackArrow } from '@/ui/buttons/BackArrow';
import { Body, Subhead } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** The report has a header of its own, which scrolls with the cards. */
export function ReportPage({ onBack, children }: PropsWithChildren<{ onBack: () => void }>) {
  const { colors } = useTheme();
  // The top inset keeps the content clear of the status bar. The primary colour shows only in that
  // strip, because the scroll view below it paints a background of its own.
  return (
    <View style={[styles.fill, { backgroundColor: colors.primary, paddingTop: useSafeAreaInsets().top }]}>
      <ScrollView
        style={{ backgroundColor: colors.protectionReportBackground }}
        contentContainerStyle={styles.content}
      >
        <View style={styles.header}>
          <BackArrow fill={colors.defaultIconColor} onPress={onBack} />
          <View style={styles.fill}>
            <Subhead accessibilityRole="header">{localize('TITLE')('Your Protection Report!')}</Subhead>
            <Body>
              {localize('LABEL')('Here’s how we’ve helped protect your device in the past 30 days!')}
            </Body>
          </View>
        </View>
        {children}
      </ScrollView>
    </View>
  );
}

/**
 * The fill style serves twice: it stretches the page over the screen, and in the header it gives
 * the texts the width that the arrow leaves.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingBottom: 16 },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 16, padding: 16 },
});
