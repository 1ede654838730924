/*
 * Draws the tinted box with a coin icon in which credits are told of, and a ready-made filling for
 * it that gives a balance. The panel takes its ground from the colour hook, which is exported so
 * that other credit displays can match it. Whatever is passed as children stands in a column
 * beside the icon.
 */
import Coins from 'lucide-react-native/icons/coins';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { lineIcon } from '@/ui/icons/icon';
import { Body1, Headline } from '@/ui/text/typography';
import { isDarkThemeEnable } from '@/ui/theme/isDarkThemeEnable';
import { useTheme } from '@/ui/theme/ThemeProvider';

const CreditsIcon = lineIcon(Coins);

/** The ground of all that tells of credits. */
export function useCreditsColor(): string {
  const { colors } = useTheme();
  // In the dark theme the panel takes the plain background colour instead of the light tint.
  return isDarkThemeEnable() ? colors.backgroundColor : colors.primaryLight2;
}

export function CreditsPanel({ children }: PropsWithChildren) {
  const { primary } = useTheme().colors;
  return (
    <View style={[styles.panel, { backgroundColor: useCreditsColor() }]}>
      <CreditsIcon fill={primary} />
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

/**
 * The caller sums up the credits; only the remainder is worked out here. With 60 used of 100, the
 * headline says 40 and the line below says 60 of 100.
 */
export const CreditsRemaining = ({ creditsUsed, total }: { creditsUsed: number; total: number }) => (
  <CreditsPanel>
    <Headline>
      {localize('LABEL')('{{credits}} credits remaining', { credits: total - creditsUsed })}
    </Headline>
    <Body1>
      {localize('LABEL')('This group uses {{creditsUsed}} of {{total}} credits', { creditsUsed, total })}
    </Body1>
  </CreditsPanel>
);

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    marginVertical: 16,
    borderRadius: 13,
  },
  texts: { flex: 1, gap: 4 },
});
