/*
 * Draws a tinted box with a bold note and a link to the address that the current carrier gives for
 * its separate policyholder login. Without such an address it draws nothing, so a form can include
 * it unconditionally.
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { useCarrier } from '@/services/carrier';
import { TouchableURLText } from '@/ui/text/TouchableURLText';
import { Caption1 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** Says that the login isn't the one of the carrier's own site, where the user has another. */
export function AccountDifferenceDisclaimer() {
  const { unassociatedAccountURI } = useCarrier();
  const { colors } = useTheme();
  // This return has to stay below both hooks, because React needs them called in the same order on
  // every render.
  if (!unassociatedAccountURI) return null;
  const label = localize('LABEL');
  // The spaces stand outside the translated text, so a translation can't lose the gap before the
  // link.
  const difference = ` ${label('This is a different login than your policyholder login for')} `;
  return (
    <View style={[styles.box, { backgroundColor: colors.accountDisclaimer }]}>
      <Caption1>
        <Caption1 style={styles.note}>{label('Note:')}</Caption1>
        {difference}
        <TouchableURLText url={unassociatedAccountURI} baseTextStyle={Caption1} />
      </Caption1>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 12, marginVertical: 8, borderRadius: 8 },
  note: { fontWeight: 'bold' },
});
