/*
 * Draws a narrow credit for the engine's vendor, with a link that opens a system alert telling
 * more. Nothing is held in state: the alert is raised straight from the tap, and the only input is
 * an optional style laid over the block's own. The name's colour is picked once, as the module
 * loads, while the texts are looked up as they are drawn or shown.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Shield } from '@/ui/illustrations/pieces/signs';
import { Body1, Caption1, Title3Emphasized } from '@/ui/text/typography';
import { isDarkThemeEnable } from '@/ui/theme/isDarkThemeEnable';
import { styled, theme } from '@/ui/theme/styled';

const label = localize('LABEL');
/**
 * Drawn as it stands, without a lookup in the translations, so the name reads the same in each
 * language.
 */
const vendor = 'Avast';

const tellAboutVendor = () =>
  systemAlert.alert(
    label('About Avast'),
    label(
      "Avast combines artificial intelligence with human ingenuity to create the world's largest cybersecurity network protecting people and businesses from attacks online.",
    ),
    [{ text: localize('BUTTON')('OK'), style: 'cancel' }],
  );

/** Whose engine the security tools run on. */
export const Blurb = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.blurb, style]}>
    <View style={styles.logo} accessible>
      <Caption1>{label('Powered by')}</Caption1>
      <Svg width={22} height={22} aria-hidden>
        <Shield x={11} y={11} size={22} />
      </Svg>
      <VendorName>{vendor}</VendorName>
    </View>
    <Body1 style={styles.centred}>
      {label('Avast is a global leader in cybersecurity, protecting over 435 million people.')}
    </Body1>
    <Touchable onPress={tellAboutVendor}>
      <Link>{label('Learn more')}</Link>
    </Touchable>
  </View>
);

/** The vendor's own colour can't be read on black. */
const VendorName = styled(Title3Emphasized, {
  color: isDarkThemeEnable() ? theme.colors.defaultTextColor : theme.colors.avastIconTextColor,
});
const Link = styled(Caption1, { color: theme.colors.primary, textDecorationLine: 'underline', padding: 4 });

/**
 * The caller's style comes later in the array and wins. With CardList's marginBottom of 96, the 24
 * of marginVertical still holds above, and 96 holds below.
 */
const styles = StyleSheet.create({
  blurb: { width: 240, alignSelf: 'center', alignItems: 'center', paddingVertical: 8, marginVertical: 24 },
  logo: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 16, marginBottom: 8 },
  centred: { textAlign: 'center' },
});
