/*
 * Shows a customer who is not enrolled yet a picture, a title and two paragraphs with links. The
 * picture is hidden from screen readers, as the text says what matters. While useDocumentsAddress
 * gives no address, the first link is left out and the sentence around it stays.
 */
import { StyleSheet, Text, View } from 'react-native';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { links } from '@/platform/links';
import { ignore } from '@/services/helpers/ignore';
import { InlineLink } from '@/ui/text/InlineLink';
import { SubheadEmphasized, Title2 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { type AwaitedSubject, OnItsWayPicture } from './notEnrolled/OnItsWayPicture';
import { getHostName, useDocumentsAddress } from './notEnrolled/useDocumentsAddress';

/**
 * The wordings end in a space because a link follows directly; a translation needs that space too.
 */
const label = localize('LABEL');

/**
 * Serves the web address and the mailto address alike. If opening fails, the error is dropped and
 * the user stays on this screen without a message.
 */
const open = (address: string) => links.openURL(address).catch(ignore);

/** For a customer whose coverage is still being verified: where the documents are meanwhile, and whom to write to. */
export function NotEnrolledNotice({ title, subject }: { title: string; subject: AwaitedSubject }) {
  // The link shows what getHostName makes of this, but a tap opens the address in full.
  const address = useDocumentsAddress();
  const { supportEmail } = whiteLabelConfiguration;
  return (
    <View style={styles.notice}>
      <View aria-hidden style={styles.picture}>
        <OnItsWayPicture subject={subject} />
      </View>
      <Title2 accessibilityRole="header" style={styles.title}>
        {title}
      </Title2>
      <SubheadEmphasized style={styles.paragraph}>
        {label(
          'We’re working hard behind the scenes to verify your coverage. For now, you can access your coverage documents at ',
        )}
        {!!address && <Link onPress={() => open(address)}>{getHostName(address)}</Link>}
        <Text>.</Text>
      </SubheadEmphasized>
      <SubheadEmphasized style={styles.paragraph}>
        {label('If you’re still seeing this message after 72 hours, contact us at ')}
        <Link onPress={() => open(`mailto:${supportEmail}`)}>{supportEmail}</Link>
        <Text>.</Text>
      </SubheadEmphasized>
    </View>
  );
}

/**
 * Built once at module level: made inside the component, it would be a new component type at each
 * render and its links would be mounted anew.
 */
const Link = styled(InlineLink, { color: theme.colors.primary, textDecorationLine: 'underline' });

const styles = StyleSheet.create({
  notice: { marginHorizontal: 16 },
  picture: { marginTop: 24, marginBottom: 8 },
  title: { marginTop: 16, marginBottom: 24 },
  paragraph: { marginBottom: 16 },
});
