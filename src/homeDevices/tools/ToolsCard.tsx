/*
 * Lays out one pressable card: a wrench on the brand's ground, a column of three texts and a
 * chevron. It keeps no state of its own; the texts and the tap come from the caller, the colours
 * from the theme.
 */
import Wrench from 'lucide-react-native/icons/wrench';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { BrandIconGround } from '@/ui/icons/BrandIconGround';
import { Chevron } from '@/ui/icons/Chevron';
import { keepsSize } from '@/ui/icons/icon';
import { Body, Callout } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

/**
 * The title and subTitle serve twice, as visible text and as the label and hint for a screen
 * reader, so they have to make sense when heard without the description.
 */
interface ToolsCardProps {
  title: string;
  subTitle: string;
  description: string;
  onPress: () => void;
}

export function ToolsCard({ title, subTitle, description, onPress }: ToolsCardProps) {
  const { cardViewColor, primaryMain } = useTheme().colors;
  return (
    <Card
      accessibilityLabel={title}
      accessibilityHint={subTitle}
      onPress={onPress}
      style={[styles.card, { backgroundColor: cardViewColor }]}
    >
      <View style={styles.row}>
        <BrandIconGround>
          <Wrench
            size={30}
            color={primaryMain}
            fill={primaryMain}
            strokeWidth={1}
            style={keepsSize}
            aria-hidden
          />
        </BrandIconGround>
        <View style={styles.texts}>
          <Callout style={styles.title}>{title}</Callout>
          <Body style={styles.subTitle}>{subTitle}</Body>
          <Body style={styles.description}>{description}</Body>
        </View>
        <Chevron size={30} />
      </View>
    </Card>
  );
}

/**
 * Only what is the same in each theme stands here. The texts take the width left by the two icons,
 * so a long description wraps and doesn't push the chevron out.
 */
const styles = StyleSheet.create({
  card: { marginTop: 8, marginHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', margin: 16 },
  texts: { flex: 1, marginLeft: 16 },
  title: { fontSize: 12, letterSpacing: 2, lineHeight: 16, marginRight: 16 },
  subTitle: { fontSize: 16, fontWeight: 'bold', marginBottom: 4 },
  description: { fontSize: 15 },
});
