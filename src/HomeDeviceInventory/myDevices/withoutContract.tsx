/*
 * Holds the two views for a user without a contract: one offers a refresh, the other says that a
 * plan is needed and where to get it. Both are plain views that get everything through props and
 * share the same scrolling block, so they look alike. Whether a refresh is running is known only
 * to the parent.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { ScreenSpinner } from '@/ui/loading/LoadingSpinner';
import { TouchableURLText } from '@/ui/text/TouchableURLText';
import { Body, Title } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

const label = localize('LABEL');
/**
 * The space is added outside the localized text, so that no translation has to end in one. The
 * link follows directly, and the full stop stands apart so that it isn't part of the link.
 */
const signUpAt = `${label('Enroll in Quenby Home and create an account to get started. Sign up at')} `;
const fullStop = '.';

interface DataRefresherProps {
  onRefresh: () => void;
  isRefreshing: boolean;
  spinnerColor: string;
}

export function DataRefresher({ onRefresh, isRefreshing, spinnerColor }: DataRefresherProps) {
  // The spinner takes the place of the whole message, button included, so a second refresh can't
  // be pressed while one is running.
  if (isRefreshing) return <ScreenSpinner color={spinnerColor} />;
  return (
    <ScrollView contentContainerStyle={styles.block}>
      <Heading accessibilityRole="header">
        {label('We ran into an issue loading your device inventory.')}
      </Heading>
      <Paragraph>
        {label('If this issue persists, please contact Live Support or try again later.')}
      </Paragraph>
      <DarkButton title={label('Refresh')} onPress={onRefresh} style={styles.button} />
    </ScrollView>
  );
}

/**
 * Without an address, be it null or empty, the whole sentence is left out, as it would end in
 * "Sign up at" with nothing after it.
 */
export const NoContractUpsell = ({ upsellUrl }: { upsellUrl: string | null }) => (
  <ScrollView contentContainerStyle={styles.block}>
    <Heading accessibilityRole="header">{label('You need a plan to add your devices.')}</Heading>
    {upsellUrl ? (
      <Paragraph>
        {signUpAt}
        <TouchableURLText url={upsellUrl} baseTextStyle={Link} />
        {fullStop}
      </Paragraph>
    ) : null}
  </ScrollView>
);

const Heading = styled(Title, { maxWidth: 300, textAlign: 'center' });
const Paragraph = styled(Body, { maxWidth: 300, textAlign: 'center', fontWeight: '500', lineHeight: 26 });
const Link = styled(Paragraph, { color: theme.colors.primary });

/**
 * The minimum height and the scroll view go together: a short text still fills a block of 300, and
 * one enlarged by the font settings can be scrolled.
 */
const styles = StyleSheet.create({
  block: { minHeight: 300, alignItems: 'center', padding: 16, paddingTop: 75, gap: 16 },
  button: { width: 260 },
});
