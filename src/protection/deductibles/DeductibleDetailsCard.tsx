/*
 * Lays out one fee as a row, with its icon on the left and three texts on the right.
 */
import { StyleSheet, View } from 'react-native';
import type { Deductible } from '@/config/routes/plan';
import { Body1, Headline, Title2 } from '@/ui/text/typography';
import { DeductibleIcon } from './DeductibleIcon';

interface DeductibleDetailsCardProps {
  title: string | null;
  subhead: string | null;
  body: string | null;
  deductibleType: Deductible['type'];
}

/**
 * A missing text leaves its element empty but in place. Without a title the header role is dropped
 * too, so that a screen reader doesn't meet an empty heading.
 */
export const DeductibleDetailsCard = ({
  title,
  subhead,
  body,
  deductibleType,
}: DeductibleDetailsCardProps) => (
  <View style={styles.row}>
    <DeductibleIcon deductibleType={deductibleType} width={32} height={32} style={styles.icon} />
    <View style={styles.texts}>
      <Title2 accessibilityRole={title ? 'header' : undefined} style={styles.title}>
        {title}
      </Title2>
      <Headline style={styles.subhead}>{subhead}</Headline>
      <Body1 textBreakStrategy="simple">{body}</Body1>
    </View>
  </View>
);

/**
 * The icon's margin of 16, its width of 32 and the texts' margin of 16 put the texts at 64.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  icon: { marginLeft: 16, marginTop: 16 },
  texts: { flex: 1, justifyContent: 'center', marginHorizontal: 16 },
  title: { marginBottom: 8 },
  subhead: { marginBottom: 16 },
});
