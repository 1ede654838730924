/*
 * Shows the IMEI instructions under two tabs, one for iPad and one for Android tablets, with a
 * close button above. The chosen tab is local state, and its page component is rendered below the
 * tab row.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { Body } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { AndroidTabletInstructions, IpadInstructions } from './pages';

const title = localize('TITLE');

/**
 * Has a name of its own because it is both the first tab and the initial state, and the two must
 * be the same object.
 */
const ipad = { name: title('iPad'), Page: IpadInstructions };
const tabs = [ipad, { name: title('Android tablet'), Page: AndroidTabletInstructions }];

export function ImeiInstructionsModalScreen({ onClose }: { onClose: () => void }) {
  const { colors } = useTheme();
  const { top } = useSafeAreaInsets();
  // Holds the whole tab and not just its component: a React state setter would call a bare
  // function component as an updater.
  const [shown, show] = useState(ipad);
  return (
    <View style={{ flex: 1, paddingTop: top, backgroundColor: colors.backgroundColor }}>
      <CloseButton testID="close-button" fill={colors.chevronColor} style={styles.close} onPress={onClose} />
      <View role="tablist" style={styles.tabs}>
        {tabs.map((tab) => {
          // Compares by identity, so an equal copy of a tab would leave none marked as selected.
          const isShown = tab === shown;
          // The color serves both the label and the line below it. An unselected tab keeps its
          // two-point border but transparent, so nothing shifts on switching.
          const color = isShown ? colors.primary : colors.imeiInstructionScreenInActiveTabColor;
          return (
            <Touchable
              key={tab.name}
              accessibilityRole="tab"
              aria-selected={isShown}
              onPress={() => show(tab)}
              style={[styles.tab, { borderColor: isShown ? color : 'transparent' }]}
            >
              <Body style={[styles.name, { color }]}>{tab.name}</Body>
            </Touchable>
          );
        })}
      </View>
      <shown.Page />
    </View>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginTop: 16, marginEnd: 18, marginBottom: 8 },
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, minHeight: 48, justifyContent: 'center', borderBottomWidth: 2 },
  name: { textAlign: 'center', fontWeight: '500' },
});
