/*
 * Offers what is left when there is no content for a device: live support, a way to ask for
 * content, or both. Fallback chooses by the tech support feature, and in both cases the request
 * goes to the caller's handler. LiveHelpAlone draws the support card without looking at that
 * feature.
 */
import { StyleSheet, View } from 'react-native';
import { ContentRequestInquiry } from '@/content/ContentRequestInquiry';
import { localize } from '@/localization/localize';
import { useFeatures } from '@/services/features/features';
import { LiveTechSupportCard } from '@/techSupport/LiveTechSupportCard';
import { TextButton } from '@/ui/buttons/TextButton';
import { Body, Headline } from '@/ui/text/typography';

const title = localize('TITLE');

export const LiveHelpAlone = () => (
  <View style={styles.fallback}>
    <LiveTechSupportCard />
  </View>
);

/** Stands where nothing was found for a device. */
export function Fallback({ onContentRequest }: { onContentRequest: () => void }) {
  const { techSupportFeature } = useFeatures();
  // With support on offer its card leads, and the request for content shrinks to a text button
  // below it.
  if (techSupportFeature) {
    return (
      <View style={styles.fallback}>
        <LiveTechSupportCard buttonsStyle={styles.buttons} />
        <Body style={styles.text}>{title("Didn't find what you were looking for?")}</Body>
        <TextButton text={localize('BUTTON')('Let Us Know')} onPress={onContentRequest} />
      </View>
    );
  }
  // Without support there is nobody to turn to here, so the texts say that nothing was found, and
  // the request gets a component of its own.
  return (
    <View style={styles.fallback}>
      <Headline accessibilityRole="header" style={styles.text}>
        {title('No content was found for this device.')}
      </Headline>
      <Body style={styles.text}>{localize('LABEL')('Please check back later.')}</Body>
      <ContentRequestInquiry onPress={onContentRequest} style={styles.inquiry} />
    </View>
  );
}

const styles = StyleSheet.create({
  fallback: { padding: 16 },
  buttons: { marginVertical: 30 },
  text: { textAlign: 'center', marginTop: 16 },
  inquiry: { marginTop: 80 },
});
