/*
 * Shows a notice about third-party articles until the reader has dismissed it once. The caller
 * reads the stored flag with the disclosure hook and passes the hook's result in as props.
 * Dismissing sets that flag in memory, which closes the dialog, and also writes it to storage,
 * where the next screen's read finds it.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { storeValue } from '@/services/storage/storedValues';
import { Touchable } from '@/ui/accessibility/Touchable';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { useDismissByBack } from '@/ui/modal/useDismissByBack';
import { Body, Headline, Title3 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { FIRST_TIME_DISCLOSURE, type useContentSdkFirstTimeDisclosureAsyncStorage } from './firstTimeFlags';

const texts = {
  title: localize('LABEL')("We've curated the most useful articles related to your device!"),
  body: localize('LABEL')(
    'These articles are on third-party sites and may contain ads which are not affiliated with the app.',
  ),
  gotIt: localize('BUTTON')('Got It'),
};

/** Only its button and the back button close it. */
function LifestyleDisclosureModal({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) {
  const { primary } = useTheme().colors;
  useDismissByBack(visible, onDismiss);
  return (
    <ModalOverlay visible={visible} role="dialog" accessibilityLabel={texts.title} style={styles.box}>
      <ScrollView contentContainerStyle={styles.texts}>
        <Title3 accessibilityRole="header">{texts.title}</Title3>
        <Body>{texts.body}</Body>
      </ScrollView>
      <Touchable onPress={onDismiss} style={styles.button}>
        <Headline style={{ color: primary }}>{texts.gotIt}</Headline>
      </Touchable>
    </ModalOverlay>
  );
}

/**
 * Follows the hook's return type, so a field renamed there is a type error here.
 */
export type DisclosureFlag = ReturnType<typeof useContentSdkFirstTimeDisclosureAsyncStorage>;

/** Tells once for an install that articles lie on other sites. */
export function FirstTimeDisclosure(flag: DisclosureFlag) {
  function dismiss() {
    // This closes the dialog at once, without waiting for the write below.
    flag.setFirstTimeThirdPartyDisclosureShown(true);
    // The hook parses the stored text as JSON, so 'true' reads back as a set flag. A failed write
    // is ignored: the dialog stays closed here but can come back when the flag is next read.
    storeValue(FIRST_TIME_DISCLOSURE, 'true').catch(ignore);
  }

  // The flag is false until storage has answered. Without the check on isLoading, a reader who
  // dismissed the notice earlier would see it flash up.
  if (flag.isLoading || flag.isFirstTimeThirdPartyDisclosureShown) return null;
  return <LifestyleDisclosureModal visible onDismiss={dismiss} />;
}

const styles = StyleSheet.create({
  box: { flex: 1, maxWidth: 420, marginHorizontal: 24 },
  texts: { gap: 12, padding: 24, paddingBottom: 4 },
  button: { alignSelf: 'flex-end', margin: 8, paddingHorizontal: 16, paddingVertical: 13 },
});
