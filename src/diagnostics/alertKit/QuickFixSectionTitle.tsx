/*
 * Draws a wrench and the translated title side by side, as a heading.
 */
import Wrench from 'lucide-react-native/icons/wrench';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { lineIcon } from '@/ui/icons/icon';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { SubSectionTitle } from './alertTexts';

/**
 * Made once for the module: a component created during a render would be a new type each time and
 * mount again.
 */
const QuickFixIcon = lineIcon(Wrench);

/** Heads the section that tells what to do about an alert. */
export const QuickFixSectionTitle = () => (
  <View style={styles.row}>
    <QuickFixIcon fill={useTheme().colors.defaultIconColor} style={styles.icon} />
    <SubSectionTitle>{localize('TITLE')('Quick fix')}</SubSectionTitle>
  </View>
);

/**
 * The row centres its children; the icon overrides that and stays at the top.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { alignSelf: 'flex-start', marginRight: 16 },
});
