/*
 * Renders a modal sheet with a picture, a heading, two points about the network scan and one
 * button. It keeps no state of its own: it is open for as long as its parent mounts it. The button
 * and a dismissal of the overlay both call the one callback, so the parent has a single place in
 * which to close it.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { longName } from '@/config/nativeTenantValues';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { DescriptionItem } from '@/ui/text/DescriptionItem';
import { Title2 } from '@/ui/text/typography';
import { WiFiSecurityImage } from '../WiFiSecurityImage';

const label = localize('LABEL');
/**
 * Each break follows a blank, and the narrow layout replaces both by one blank: "network
 * \nvulnerabilities" becomes "network vulnerabilities". The unbroken search for the breaks relies
 * on a translation keeping them as \n.
 */
const heading = localize('TITLE')('Scan for network \nvulnerabilities with Wi-Fi \nSecurity by Avast');

/** Tells an iPhone's user once what the tool does. */
export function WiFiSecurityOnboarding({ onLetsGoButtonClick }: { onLetsGoButtonClick: () => void }) {
  // The heading's own line breaks need this much room.
  const isNarrow = useWindowDimensions().width < 360;
  // The button stands outside the scroll view, so it stays in reach when large text makes the
  // content scroll.
  return (
    <ModalOverlay
      visible
      animation="slideUp"
      onDismiss={onLetsGoButtonClick}
      role="dialog"
      accessibilityLabel={heading}
      style={styles.sheet}
    >
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <View aria-hidden>
          <WiFiSecurityImage width={200} height={160} />
        </View>
        <Title2 accessibilityRole="header" style={styles.heading}>
          {isNarrow ? heading.replace(/\s*\n/g, ' ') : heading}
        </Title2>
        <DescriptionItem
          title={label('Run a manual scan after connecting to a new network to ensure security')}
        />
        <DescriptionItem
          title={label('Detects vulnerabilities if {{appName}} was recently put in the background', {
            appName: longName,
          })}
        />
      </ScrollView>
      <DarkButton
        title={localize('BUTTON')("Let's Go")}
        onPress={onLetsGoButtonClick}
        style={styles.button}
      />
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, marginHorizontal: 16, padding: 16 },
  content: { alignItems: 'center', padding: 8 },
  heading: { textAlign: 'center', marginVertical: 16 },
  button: { width: '85%', alignSelf: 'center' },
});
