/*
 * Heads the list of documents with a picture, a title and a line of instruction, which the
 * tenant's configuration can replace.
 */
import { StyleSheet, View } from 'react-native';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { useDimensions } from '@/ui/screen/useDimensions';
import { Body, Title2 } from '@/ui/text/typography';
import { ConsentPicture } from './ConsentPicture';

export function ConsentHeader() {
  // The height limit grows with the text size: 660 at a scale of 1, 990 at 1.5. A window 800 high
  // therefore shows the picture at normal size and drops it at 1.5.
  const { height, fontScale } = useDimensions().window;
  return (
    <View style={styles.header}>
      {/* In a low window the documents and the button need its room. */}
      {height > 660 * fontScale && <ConsentPicture width={210} height={150} />}
      <Title2 accessibilityRole="header" style={styles.text}>
        {localize('TITLE')('We want you to understand how we handle your data.')}
      </Title2>
      <Body style={styles.text}>
        {whiteLabelConfiguration.userAgreementDescription ??
          localize('LABEL')('To continue, check the required * boxes to agree.')}
      </Body>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', rowGap: 12, padding: 24 },
  text: { textAlign: 'center', marginHorizontal: 16 },
});
