/*
 * Draws an optional heading above a column of rows, each with an icon beside a headline and a
 * description. Rows keep the order of listItems.
 */
import { StyleSheet, View } from 'react-native';
import { Body1, Headline, Title } from '@/ui/text/typography';
import type { CalloutListContent } from '../listContents';

/**
 * The heading is drawn even if the title is undefined, so callers should pass a title or turn
 * showTitle off. ContentOpen does the first, TechSupportCardView the second.
 */
export const CalloutList = ({
  showTitle = true,
  title,
  listItems,
}: CalloutListContent & { showTitle?: boolean }) => (
  <View style={styles.list}>
    {showTitle && (
      <Title accessibilityRole="header" style={styles.title}>
        {title}
      </Title>
    )}
    {listItems.map((item) => (
      <View key={item.title} style={styles.row}>
        <View style={styles.icon}>
          <item.Icon width={32} height={32} fill={item.iconColor} />
        </View>
        <View style={styles.texts}>
          <Headline style={styles.headline}>{item.title}</Headline>
          <Body1>{item.description}</Body1>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch' },
  title: { marginBottom: 16, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 8 },
  icon: { width: 40, height: 40, marginHorizontal: 12, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  headline: { marginBottom: 8 },
});
