/*
 * Tells the user that there is no content for the device and offers to ask for some. The panel's
 * button hands over to the caller's onContentRequestPress, and a hint about live support follows
 * below the panel when that feature is present.
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { useFeatures } from '@/services/features/features';
import { NothingFoundPicture } from './NothingFoundPicture';
import { CenteredBody, CenteredHeadline, LetUsKnowButton, Panel } from './panelPieces';

const texts = {
  nothingYet: localize('TITLE')("We don't have content for this device yet."),
  question: localize('TITLE')('What kind of content are you interested in seeing?'),
  needHelp: localize('TITLE')('Need help now?'),
  liveHelp: localize('TITLE')(
    'Tap the support icon in the bottom right corner to call or chat with a live tech analyst (requires enrollment in device protection).',
  ),
};

export function ContentNotFoundScreen({ onContentRequestPress }: { onContentRequestPress: () => void }) {
  // Any falsy value, such as null, hides the hint. Its text speaks of a support icon on the
  // screen, so it must not appear without the feature.
  const { liveHelpFeature } = useFeatures();
  return (
    <View style={styles.screen}>
      <Panel>
        <NothingFoundPicture />
        <CenteredHeadline accessibilityRole="header">{texts.nothingYet}</CenteredHeadline>
        <CenteredBody>{texts.question}</CenteredBody>
        <LetUsKnowButton onPress={onContentRequestPress} />
      </Panel>
      {liveHelpFeature && (
        <View style={styles.hint}>
          <CenteredHeadline accessibilityRole="header">{texts.needHelp}</CenteredHeadline>
          <CenteredBody>{texts.liveHelp}</CenteredBody>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { gap: 24, margin: 4 }, hint: { gap: 8, paddingHorizontal: 16 } });
