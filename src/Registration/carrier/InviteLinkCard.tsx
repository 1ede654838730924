/*
 * Draws a picture with a caption in the box that CarrierCard exports, so that it lines up with the
 * carrier cards in the same wrapping row.
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Card } from '@/ui/cards/Card';
import { Illustration } from '@/ui/illustrations/Illustration';
import { Callout } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { carrierCardStyle } from './CarrierCard';

/** Can't be pressed: the app has no screen for invitations, and no tenant asks for one. */
export function InviteLinkCard() {
  const { black } = useTheme().colors;
  // No onPress is passed, unlike in CarrierCard. The picture takes 60 of the 104 in height that
  // the padding leaves, the caption the rest.
  return (
    <Card testID="invite-link" style={carrierCardStyle.card}>
      <View style={carrierCardStyle.content}>
        <Illustration name="householdInvite" width={100} height={60} />
        <Callout style={[styles.text, { color: black }]}>
          {localize('LABEL')('Household Member Invite')}
        </Callout>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
