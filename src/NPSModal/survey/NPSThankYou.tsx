/*
 * Draws the survey's closing page, which has no button of its own; the survey ends with the close
 * button of the modal around it.
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Body } from '@/ui/text/typography';
import { PageTitle } from './PageTitle';

/**
 * `isReached` moves the screen reader to the title once the page is turned to.
 */
export const NPSThankYou = ({ isReached }: { isReached: boolean }) => (
  <View style={styles.page}>
    <PageTitle text={localize('TITLE')('Thank you for the feedback!')} isReached={isReached} />
    <Body style={styles.text}>
      {localize('LABEL')(
        'We appreciate hearing from you. We are doing everything we can to improve your experience.',
      )}
    </Body>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  text: { textAlign: 'center' },
});
