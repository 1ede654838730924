/*
 * Draws the scan prompt from content that is handed in: a headline, benefits with icons, and the
 * buttons to scan or cancel. It keeps no state and leaves both presses to its caller. As the texts
 * can be of any length, the whole column scrolls.
 */
import Award from 'lucide-react-native/icons/award';
import BookOpen from 'lucide-react-native/icons/book-open';
import CircleDollarSign from 'lucide-react-native/icons/circle-dollar-sign';
import Info from 'lucide-react-native/icons/info';
import MonitorSmartphone from 'lucide-react-native/icons/monitor-smartphone';
import Wifi from 'lucide-react-native/icons/wifi';
import Wrench from 'lucide-react-native/icons/wrench';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BenefitIcon, ScanPromptScreenContent } from '@/config/features/featureTypes';
import { DarkButton, LightButton } from '@/ui/buttons/PillButtons';
import { type IconComponent, lineIcon } from '@/ui/icons/icon';
import { Subhead, Title2 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

/**
 * The Record type demands an entry for each BenefitIcon, so a new icon name without one fails to
 * compile. The components are made once, outside rendering, as new ones on each render would make
 * React remount the icons.
 */
const icons: Record<BenefitIcon, IconComponent> = {
  book: lineIcon(BookOpen),
  wifi: lineIcon(Wifi),
  devices: lineIcon(MonitorSmartphone),
  award: lineIcon(Award),
  info: lineIcon(Info),
  money: lineIcon(CircleDollarSign),
  wrench: lineIcon(Wrench),
};

interface WifiScanPromptViewProps extends ScanPromptScreenContent {
  onScanPress: () => void;
  onCancelPress: () => void;
}

/**
 * What is neither headline nor benefits stays together in `buttons`, including both labels and
 * both handlers.
 */
export function WifiScanPromptView({ headline, benefitItems, ...buttons }: WifiScanPromptViewProps) {
  const { primary, backgroundColor } = useTheme().colors;
  // The inset is added to the column's own padding, so that the last button stays clear of the
  // system's bottom area: an inset of 34 gives 58.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={{ backgroundColor }}
      contentContainerStyle={[styles.column, { paddingBottom: 24 + bottom }]}
    >
      <Title2 accessibilityRole="header" style={styles.headline}>
        {headline}
      </Title2>
      <View style={styles.benefits}>
        {benefitItems.map(({ icon, content }) => {
          // The name needs its capital, because JSX takes a lowercase tag for a built-in element.
          // The text below serves as the key, so two benefits with the same words would clash.
          const Icon = icons[icon];
          return (
            <View key={content} style={styles.benefit}>
              <Icon width={40} height={40} fill={primary} />
              <Subhead style={styles.text}>{content}</Subhead>
            </View>
          );
        })}
      </View>
      <View style={styles.buttons}>
        <DarkButton title={buttons.scanButtonLabel} onPress={buttons.onScanPress} />
        <LightButton
          title={buttons.cancelButtonLabel}
          onPress={buttons.onCancelPress}
          overrideBorderColor={primary}
        />
      </View>
    </ScrollView>
  );
}

/**
 * When the texts are short, the growing column fills the screen and the benefits take up the spare
 * height, which pushes the buttons to the bottom.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, padding: 24, gap: 24 },
  headline: { textAlign: 'center', marginTop: 16 },
  benefits: { flexGrow: 1, justifyContent: 'center', gap: 32, paddingHorizontal: 8 },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  text: { flex: 1, fontWeight: '400' },
  buttons: { width: '80%', alignSelf: 'center' },
});
