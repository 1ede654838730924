/*
 * Draws a warning card for each issue whose check has a text here. The text is chosen by the
 * check's name and, for weak Wi-Fi settings, by the reason as well. A tap on a card is reported to
 * analytics and then passed to the owner with the name of the check, so the owner decides what
 * opens.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import type { WifiCheck } from '@/platform/wifiSecurity';
import { analytics } from '@/services/analytics/analytics';
import { Card } from '@/ui/cards/Card';
import { WarningTriangleIcon } from '@/ui/icons/WarningTriangleIcon';
import { Body1, Subhead, Title3 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { HttpInjection, ManInTheMiddle, SslStrip, WeakWifiSetting } from '../wifiSdk';
import { LearnMoreTappedEvent } from '../wifiSecurityEvents';

const label = localize('LABEL');

/**
 * Keyed by the names the SDK gives its checks. A new check needs an entry here before its card can
 * appear.
 */
const texts = {
  [ManInTheMiddle]: {
    title: label('Man-in-the-middle attack'),
    description: label(
      'A MITM attack is an attack where the attacker secretly relays and possibly alters the communication between two parties who believe that they are directly communicating with each other.',
    ),
  },
  [HttpInjection]: {
    title: label('HTTP injection'),
    description: label(
      'HTTP injection is a general class of web application security vulnerability that occurs when HTTP responses are being injected. The HTTP response can be modified, which might be harmful.',
    ),
  },
  [SslStrip]: {
    title: label('SSL strip'),
    description: label(
      'SSL strip is a situation where an attacker intervenes in web browsing and intercepts information from a user, who thinks they are browsing securely.',
    ),
  },
  [WeakWifiSetting]: {
    title: label('Weak Wi-Fi settings'),
    description: label(
      'Wired Equivalent Privacy (WEP) is a security algorithm for wireless networks. It is no longer considered secure. Now WPA/WPA2 replaced WEP.',
    ),
  },
};

/**
 * Stands apart because it shares its check with the WEP text: the name alone can't tell the two.
 */
const withoutPassword = {
  title: label('Insecure Wi-Fi network'),
  description: label(
    'Connecting to a network with no password puts your personal information at risk. The information you send and receive via an insecure network is not encrypted and can be intercepted.',
  ),
};

/**
 * WeakWifiSetting with the reason UNSECURED_WIFI gives "Insecure Wi-Fi network". The same check
 * with another reason, or with none, gives "Weak Wi-Fi settings". For other checks the reason
 * plays no part.
 */
const textsOf = ({ SecurityName, VulnerableReason }: WifiCheck) =>
  SecurityName === WeakWifiSetting && VulnerableReason === 'UNSECURED_WIFI'
    ? withoutPassword
    : texts[SecurityName];

interface NetworkIssueProps {
  /**
   * Expected to hold failed checks only: Result isn't looked at here, so a passed check would get
   * a warning too. Names must not repeat, as they are the keys of the cards.
   */
  issues: WifiCheck[];
  learnMoreCallback: (securityName: string) => void;
}

export const NetworkIssue = ({ issues, learnMoreCallback }: NetworkIssueProps) =>
  issues.map((issue) => {
    const known = textsOf(issue);
    // Passes the name and not the title, because the title changes with the language and the
    // reason, while the attack sections are found by name.
    const learnMore = () => learnMoreCallback(issue.SecurityName);
    // A check without a text gives no card, rather than an empty one. An empty list draws nothing.
    return known && <NetworkIssueCard key={issue.SecurityName} {...known} onPress={learnMore} />;
  });

function NetworkIssueCard({ title, description, onPress }: typeof withoutPassword & { onPress: () => void }) {
  const { primary, cardBackgroundColor } = useTheme().colors;
  // The event carries the title as shown, so the two cases of weak Wi-Fi stay apart in analytics
  // although they share a name. It is sent before the callback, which may leave the screen.
  const learnMore = () => {
    analytics.trackEvent(LearnMoreTappedEvent(title));
    onPress();
  };
  return (
    <Card onPress={learnMore} style={[styles.card, { backgroundColor: cardBackgroundColor }]}>
      <View style={styles.heading}>
        <WarningTriangleIcon />
        <Title3 style={styles.title}>{title}</Title3>
      </View>
      <Body1 style={styles.description}>{description}</Body1>
      <View style={styles.more}>
        <Subhead style={{ color: primary }}>{label('Learn more')}</Subhead>
        <ChevronRight size={30} strokeWidth={1.5} color={primary} aria-hidden />
      </View>
    </Card>
  );
}

/**
 * The description starts 66 from the edge: the heading's margin of 16, its gap of 18, and 32 left
 * for the icon. These go together if the text is to stay in line with the title.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginVertical: 4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 18, margin: 16, marginBottom: 4 },
  title: { flex: 1 },
  description: { marginLeft: 66, marginRight: 16 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', margin: 8 },
});
