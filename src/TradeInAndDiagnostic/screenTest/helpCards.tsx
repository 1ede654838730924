/*
 * Offers the help shown under a failed screen test: a card that opens the tutorial and a card with
 * tips for the touchscreen. Both share one card surface and take no props, so the result view can
 * place them as they are.
 */
import Play from 'lucide-react-native/icons/circle-play';
import { StyleSheet, View } from 'react-native';
import { SCREEN_TEST_TUTORIAL_URL } from '@/config/environment';
import { localize } from '@/localization/localize';
import { links } from '@/platform/links';
import { ignore } from '@/services/helpers/ignore';
import { Card } from '@/ui/cards/Card';
import { Chevron } from '@/ui/icons/Chevron';
import { lineIcon } from '@/ui/icons/icon';
import { Body1, Subhead } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { IconRow } from '../parts/IconRow';

const label = localize('LABEL');
const PlayIcon = lineIcon(Play);

/**
 * The whole card is the link. A rejected openURL is passed to ignore, so it doesn't surface as an
 * unhandled rejection.
 */
export const TutorialCard = () => (
  <Surface onPress={() => void links.openURL(SCREEN_TEST_TUTORIAL_URL).catch(ignore)}>
    <View style={styles.row}>
      <View style={[styles.texts, styles.grows]}>
        <Subhead>{label('Need help with the test?')}</Subhead>
        <IconRow Icon={PlayIcon}>{label('Watch the Tutorial')}</IconRow>
      </View>
      <Chevron />
    </View>
  </Surface>
);

/**
 * The bullet is added after localizing, so it is not part of the text to translate. Each tip is
 * also its own React key, so no two may be the same.
 */
const tips = [
  label('Remove Your Screen Protector'),
  label('Clean your screen'),
  label("Don't click End Test unless you are unable to complete the test"),
].map((tip) => `• ${tip}`);

export const TouchScreenCard = () => (
  <Surface>
    <View style={styles.texts}>
      <Subhead>{label('Try these tips')}</Subhead>
      {tips.map((tip) => (
        <Body1 key={tip}>{tip}</Body1>
      ))}
    </View>
  </Surface>
);

/**
 * May stand below the cards that use it, since they read it when they render, after the module has
 * loaded.
 */
const Surface = styled(Card, { backgroundColor: theme.colors.cardViewColor });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 12 },
  texts: { padding: 16, gap: 8 },
  grows: { flex: 1 },
});
