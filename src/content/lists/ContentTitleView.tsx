/*
 * Draws a title announced as a heading, below an optional line whose capitals come from the style
 * and not from the text.
 */
import { StyleSheet, View } from 'react-native';
import { Caption1, Title2 } from '@/ui/text/typography';

export const ContentTitleView = ({ title, supertitle }: { title: string; supertitle?: string }) => (
  <View style={styles.block}>
    <Caption1 style={styles.supertitle}>{supertitle}</Caption1>
    <Title2 accessibilityRole="header">{title}</Title2>
  </View>
);

const styles = StyleSheet.create({ block: { gap: 4 }, supertitle: { textTransform: 'uppercase' } });
