/*
 * Draws one device as a card with its icon, its names, a menu in the corner and a ribbon if it is
 * new. It holds no state: data and callbacks arrive in one entry, and only the place in the list
 * comes separately. A tap on the card selects the device, while renaming and deleting go through
 * the menu.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { Body, Caption1 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CategoryIcon } from '../categories/CategoryIcon';
import { ContextMenu } from '../menu/ContextMenu';

export interface TileEntry {
  /**
   * Null for a device that came without an id; its tile is still drawn and can still be opened.
   */
  id: string | null;
  /**
   * May be empty, in which case the menu is named after the generic name.
   */
  userSpecificName: string;
  genericName: string;
  type: string | null;
  isNew: boolean;
  onSelect: () => void;
  onRename: () => void;
  onDelete: () => void;
}

/**
 * `on` gathers the callbacks, and also the `id`, which isn't used here. Delete is disabled for
 * index 0 by position alone, so the order of the list decides which device is protected. The
 * generic name is left out where it would only repeat the name above it.
 */
export function DeviceTile({
  userSpecificName,
  genericName,
  type,
  isNew,
  index,
  ...on
}: TileEntry & { index: number }) {
  const { colors } = useTheme();
  return (
    <Card
      testID={`device-tile-${index}`}
      onPress={on.onSelect}
      style={{ backgroundColor: colors.cardViewColor }}
      overlay={
        <ContextMenu
          deviceName={userSpecificName || genericName}
          buttonFill={colors.iconSecondary}
          style={styles.menu}
          onRename={on.onRename}
          onDelete={on.onDelete}
          deleteDisabled={index === 0}
        />
      }
    >
      <View style={styles.content}>
        <CategoryIcon category={type} color={colors.primary} />
        <Body style={styles.name}>{userSpecificName}</Body>
        {genericName !== userSpecificName && (
          <Caption1 style={[styles.centred, { color: colors.carouselInfoTextColor }]}>{genericName}</Caption1>
        )}
      </View>
      {isNew && (
        <View style={[styles.ribbon, { backgroundColor: colors.cardBanner }]}>
          <Text allowFontScaling={false} style={[styles.new, { color: colors.white }]}>
            NEW
          </Text>
        </View>
      )}
    </Card>
  );
}

/**
 * The ribbon starts 28 outside the card and is 100 wide, so it turns about a centre 22 inside the
 * left edge. Its text ignores the system's font scaling, since the band has a fixed width.
 */
const styles = StyleSheet.create({
  content: {
    minHeight: 168,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 20,
  },
  name: { textAlign: 'center', fontWeight: '600' },
  centred: { textAlign: 'center' },
  menu: { position: 'absolute', top: 8, right: 2 },
  ribbon: {
    position: 'absolute',
    top: 12,
    left: -28,
    width: 100,
    paddingVertical: 2,
    transform: [{ rotate: '-45deg' }],
  },
  new: { textAlign: 'center', fontSize: 12, fontWeight: 'bold' },
});
