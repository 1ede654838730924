/*
 * Draws the bubble with a badge, a question, a list of topics and a button that calls
 * `closeOverlay`, and a small tail beneath it. An absolute column spans the parent, and a view
 * inside it packs the bubble against its lower edge. When height runs short the bubble shrinks and
 * its upper part scrolls, while the button stays in view because it is outside the `ScrollView`.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { localize } from '@/localization/localize';
import { useFeatures } from '@/services/features/features';
import { nameInBrowser } from '@/ui/accessibility/nameInBrowser';
import { LightBorderedButton } from '@/ui/buttons/PillButtons';
import { useDimensions } from '@/ui/screen/useDimensions';
import { Body, Headline, Subhead } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useProgramName } from '../offer/useProgramName';
import { ConversationPicture } from './ConversationPicture';

/**
 * The fixed texts are looked up once, when the module loads, and not on each render.
 */
const label = localize('LABEL');
const question = localize('TITLE')('Need help with your device?');
const topicsTitle = label('Chat with our experts about:');
const dot = '·';
/**
 * Each text is also the React key of its row, so no two may be alike.
 */
const topics = [
  label('Setting up your device'),
  label('Improving its performance'),
  label('Solving connection issues'),
  label('Any other questions you have'),
];

/** In a lower window the picture would push the topics out of sight. */
const leastHeightForPicture = 640;

/**
 * `style` is applied last, so a `top` in it would replace the limit that keeps the bubble below
 * the safe area's edge.
 */
interface ContentProps {
  /** Places the bubble. */
  style?: StyleProp<ViewStyle>;
  closeOverlay: () => void;
}

/** The speech bubble that introduces the support button. */
export function PersonalGrenvikOverlayContent({ style, closeOverlay }: ContentProps) {
  const { colors } = useTheme();
  const programName = useProgramName({ useFeatures });
  const { height } = useDimensions().window;
  const { top } = useSafeAreaInsets();
  // In a window 800 high the column reaches 24 below its parent and starts 16 from the left. A
  // `bottom` given in `style` is therefore measured from that lower edge.
  const overhang = 0.03 * height;
  return (
    <View style={[styles.column, { left: 0.02 * height, bottom: -overhang }]}>
      {/* With large text on a small phone the bubble scrolls; it never leaves the window at the top. */}
      <View style={[styles.placed, { top: top + 8 }, style]}>
        <Bubble role="dialog" aria-label={nameInBrowser(programName)}>
          <ScrollView alwaysBounceVertical={false}>
            <Badge>{programName}</Badge>
            {height >= leastHeightForPicture && <ConversationPicture fill={colors.defaultTextColor} />}
            <Headline accessibilityRole="header" style={styles.question}>
              {question}
            </Headline>
            <Topics>
              <Headline style={styles.topicsTitle}>{topicsTitle}</Headline>
              {topics.map((topic) => (
                <BulletItem key={topic} text={topic} />
              ))}
            </Topics>
          </ScrollView>
          <LightBorderedButton
            title={localize('BUTTON')('Got It')}
            testID="got-it-button"
            onPress={closeOverlay}
            style={styles.button}
          />
        </Bubble>
        <View style={styles.tail}>
          <Svg width={20} height={10} aria-hidden>
            <Path d="M0 0h20L10 10Z" fill={colors.dialogBoxColor} />
          </Svg>
        </View>
      </View>
    </View>
  );
}

/**
 * The dot is hidden from screen readers, so only the topic is read out. The text takes the
 * remaining width, which keeps wrapped lines clear of the dot.
 */
const BulletItem = ({ text }: { text: string }) => (
  <View style={styles.topic}>
    <Body aria-hidden style={styles.dot}>
      {dot}
    </Body>
    <Body style={styles.topicText}>{text}</Body>
  </View>
);

/**
 * `flexShrink` is what lets the bubble give up height, and so makes its contents scroll instead of
 * running past the limit.
 */
const Bubble = styled(View, {
  width: '85%',
  flexShrink: 1,
  padding: 20,
  borderRadius: theme.styles.borderRadius,
  backgroundColor: theme.colors.dialogBoxColor,
});

/**
 * A rounded corner on a text does not clip its background on every platform, hence `overflow:
 * 'hidden'`.
 */
const Badge = styled(Subhead, {
  alignSelf: 'flex-end',
  marginBottom: 8,
  paddingVertical: 4,
  paddingHorizontal: 12,
  borderRadius: 14,
  overflow: 'hidden',
  color: theme.colors.primary,
  backgroundColor: theme.colors.selectedOptionBackground,
});

/**
 * `gap` spaces the title and the rows alike, so neither needs a margin of its own.
 */
const Topics = styled(View, {
  padding: 16,
  gap: 8,
  borderWidth: 1,
  borderRadius: theme.styles.borderRadius,
  borderColor: theme.colors.searchBarEnableOutlineColor,
  backgroundColor: theme.colors.lightBackground,
});

/**
 * `tail` has the same 85% width as the bubble, so its right padding counts from the bubble's edge;
 * change both together. Its half-point negative margin overlaps the two shapes, so no hairline
 * shows between them. The large dot keeps the text's line height of 20 and so does not make its
 * row taller.
 */
const styles = StyleSheet.create({
  column: { position: 'absolute', top: 0, width: '100%' },
  placed: { alignItems: 'center', justifyContent: 'flex-end' },
  question: { marginVertical: 24, textAlign: 'center' },
  topicsTitle: { fontSize: 16 },
  topic: { flexDirection: 'row', gap: 8 },
  dot: { fontSize: 30, lineHeight: 20, fontWeight: 'bold' },
  topicText: { flex: 1, fontSize: 16, lineHeight: 20 },
  button: { width: 'auto', alignSelf: 'flex-end', marginTop: 16, marginBottom: 0 },
  tail: { width: '85%', alignItems: 'flex-end', paddingRight: 24, marginTop: -0.5 },
});
