/*
 * Draws a static column with a platform-specific picture, a heading and two paragraphs. It takes
 * no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { Illustration } from '@/ui/illustrations/Illustration';
import { Body1, Title3Emphasized } from '@/ui/text/typography';

/**
 * `localize` works in two steps: this call fixes the kind, and the returned function takes the
 * English text. The paragraphs use it as well as the heading, so all texts here are looked up as
 * TITLE.
 */
const title = localize('TITLE');

/** For a customer whose plan has no benefits yet. */
export const PendingBenefits = () => (
  <View style={styles.column}>
    <Illustration name={isIOS ? 'carouselToolsIos' : 'carouselToolsAndroid'} width={240} height={190} />
    <Title3Emphasized accessibilityRole="header" style={styles.text}>
      {title('Access to your extra benefits is coming real soon.')}
    </Title3Emphasized>
    <Body1 style={styles.text}>
      {title(
        'We want you to have the best experience possible, so we’re working hard to have all of the services available to you. As soon as we’re finished, we’ll let you know.',
      )}
    </Body1>
    <Body1 style={[styles.text, styles.apart]}>
      {title(
        'In the meantime, check out some cool Tarsko features, like the step-by-step guides, user manuals, videos, and lifestyle content specific to your device. You can also connect with a live tech expert if you need help with other connected devices. Just tap the floating Tech Support icon located at the bottom of your screen.',
      )}
    </Body1>
  </View>
);

/**
 * `alignItems` centres the blocks and `textAlign` the lines within them; both are needed for
 * wrapped text. `apart` adds its 8 to the column's gap of 12, leaving 20 before the last
 * paragraph.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 12, paddingTop: 16, paddingHorizontal: 24 },
  text: { textAlign: 'center' },
  apart: { marginTop: 8 },
});
