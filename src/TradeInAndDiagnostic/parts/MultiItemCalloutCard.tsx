/*
 * Stacks titled sections in one card, beside a bar in the primary colour. A section that is always
 * open shows its title as a plain header; the others make the title a touchable with a chevron.
 * Open or closed is kept per section, so toggling one leaves the rest alone.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Card } from '@/ui/cards/Card';
import { Chevron } from '@/ui/icons/Chevron';
import { Callout } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

export interface Section {
  /**
   * Also the React key, so the sections of one card need different titles.
   */
  title: string;
  /**
   * Mounted only while the section is open, so state held inside is lost when it closes.
   */
  children: ReactNode;
  alwaysExpanded?: boolean;
}

interface MultiItemCalloutCardProps {
  style?: StyleProp<ViewStyle>;
  sections: readonly Section[];
}

/** A card with an accent bar. Its sections are always open, or start closed. */
export function MultiItemCalloutCard({ style, sections }: MultiItemCalloutCardProps) {
  const { colors } = useTheme();
  return (
    <Card style={[{ backgroundColor: colors.cardBackgroundColor }, style]}>
      <View style={styles.card}>
        <View style={[styles.bar, { backgroundColor: colors.primary }]} />
        <View style={styles.sections}>
          {sections.map((section) => (
            <CardSection key={section.title} {...section} />
          ))}
        </View>
      </View>
    </Card>
  );
}

function CardSection({ title, alwaysExpanded, children }: Section) {
  // Survives a new `sections` array as long as the title stays the same, because the title is the
  // key. It has no effect on a section that is always open.
  const [isExpanded, setExpanded] = useState(false);
  const { fontScale } = useWindowDimensions();
  return (
    <View style={styles.section}>
      {alwaysExpanded ? (
        <Callout accessibilityRole="header" style={styles.title}>
          {title}
        </Callout>
      ) : (
        <Touchable
          accessibilityLabel={title}
          accessibilityHint={`Double tap to ${isExpanded ? 'collapse' : 'expand'} content`}
          aria-expanded={isExpanded}
          // biome-ignore lint/plugin: a touchable hands it on, and iPhones say "expanded" themselves
          aria-live="assertive"
          onPress={() => setExpanded(!isExpanded)}
          style={styles.toggle}
        >
          <Callout style={styles.title}>{title}</Callout>
          <Chevron direction={isExpanded ? 'up' : 'down'} size={24 * fontScale} />
        </Touchable>
      )}
      {(alwaysExpanded || isExpanded) && <View style={styles.content}>{children}</View>}
    </View>
  );
}

/**
 * `bar` has no height of its own: the row stretches it to the height of the sections.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row' },
  bar: { width: 6 },
  sections: { flex: 1, paddingVertical: 8 },
  section: { marginVertical: 8, marginHorizontal: 16 },
  toggle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 32 },
  title: { flexShrink: 1, lineHeight: 22 },
  content: { marginTop: -8 },
});
