/*
 * Supplies the words of the overlay that explains the add button: a heading, and an item with
 * icon, title and text. Everything is drawn in the theme's white, so it relies on a darker
 * backdrop that it doesn't bring itself.
 */
import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { type IconComponent, lineIcon } from '@/ui/icons/icon';
import { Body, Headline, Title2 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

/**
 * Exported because the button's own action uses it too, so that the explanation and the action
 * show the same icon.
 */
export const SearchAddManualIcon = lineIcon(Search);

const title = localize('TITLE');
/**
 * Serves as both the visible heading and the dialog's accessible label, which keeps the two alike.
 */
const heading = title('Add additional devices at any time.');

export function OverlayContent() {
  const { white: color } = useTheme().colors;
  return (
    <View role="dialog" aria-label={heading} style={styles.content}>
      <Title2 accessibilityRole="header" style={{ color }}>
        {heading}
      </Title2>
      <OverlayListItem
        Icon={SearchAddManualIcon}
        title={title('Add Manually')}
        content={localize('LABEL')(
          'Not near your product? Don’t worry—you can enter its information manually.',
        )}
      />
    </View>
  );
}

/**
 * Expects texts that are localized already. Their column takes the width left by the icon, so long
 * texts wrap beside it.
 */
function OverlayListItem({ Icon, ...texts }: { Icon: IconComponent; title: string; content: string }) {
  const { white: color } = useTheme().colors;
  return (
    <View style={styles.item}>
      <Icon width={48} height={48} fill={color} />
      <View style={styles.texts}>
        <Headline style={{ color }}>{texts.title}</Headline>
        <Body style={{ color }}>{texts.content}</Body>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { position: 'absolute', top: '12%', width: '100%', padding: 32, gap: 32 },
  item: { flexDirection: 'row', gap: 16 },
  texts: { flex: 1, gap: 4 },
});
