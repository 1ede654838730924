import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { lineIcon } from '@/ui/icons/icon';
import { Body, Headline, Title2 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

export const SearchAddManualIcon = lineIcon(Search);

const title = localize('TITLE');
const heading = title('Add additional devices at any time.');

export function OverlayContent() {
  const { white: color } = useTheme().colors;
  return (
    <View role="dialog" aria-label={heading} style={styles.content}>
      <Title2 accessibilityRole="header" style={{ color }}>
        {heading}
      </Title2>
      <View style={styles.item}>
        <SearchAddManualIcon width={48} height={48} fill={color} />
        <View style={styles.texts}>
          <Headline style={{ color }}>{title('Add Manually')}</Headline>
          <Body style={{ color }}>
            {localize('LABEL')('Not near your product? Don’t worry—you can enter its information manually.')}
          </Body>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { position: 'absolute', top: '12%', width: '100%', padding: 32, gap: 32 },
  item: { flexDirection: 'row', gap: 16 },
  texts: { flex: 1, gap: 4 },
});
