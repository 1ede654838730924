/*
 * Draws the closing page of the survey, a centred title over a line of thanks, both localized.
 * `titleRef` is optional and hands the caller the host instance of the title, which is announced
 * as a header.
 */
import type { Ref } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { localize } from '../../localization/localize';
import { Body, Title3 } from '../../ui/text/typography';

export const NPSThankYou = ({ titleRef }: { titleRef?: Ref<HostInstance> }) => (
  <View style={styles.page}>
    <Title3 ref={titleRef} accessibilityRole="header" style={styles.text}>
      {localize('TITLE')('Thank you for the feedback!')}
    </Title3>
    <Body style={styles.text}>
      {localize('LABEL')(
        'We appreciate hearing from you. We are doing everything we can to improve your experience.',
      )}
    </Body>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 16 },
  text: { textAlign: 'center' },
});
