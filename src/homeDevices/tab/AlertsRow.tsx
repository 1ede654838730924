/*
 * Stacks the cards for alerts and offers, and reports whether they take up any height. The space
 * for `hasContent` is added to the outer view, while the inner one is measured, so the added
 * padding can't alter the height that is reported.
 */
import { StyleSheet, View } from 'react-native';
import { isSundrelEnabled } from '@/config/buildSwitches';
import { DynamicBundleCard } from '@/DynamicBundle/DynamicBundleCard';
import { DynamicBundleProtectionCard } from '@/DynamicBundle/DynamicBundleProtectionCard';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { AlertsOnMyDeviceView } from '../alerts/AlertsOnMyDeviceView';
import { ExtraToolsCard } from '../tools/ExtraToolsCard';

const MyDeviceCard = lazyScreen(() => import('./MyDeviceCard'), 'MyDeviceCard', null);

interface AlertsRowProps {
  isNewContent: boolean;
  hasContent: boolean;
  /**
   * Called on each layout that has a width. A height of 16 or less counts as empty, so 16 reports
   * false and 17 true.
   */
  onMeasured: (hasContent: boolean) => void;
}

/** Each card finds out by itself, and late, whether it shows: so the row stays, and is measured, while it is empty. */
export function AlertsRow({ isNewContent, hasContent, onMeasured }: AlertsRowProps) {
  const navigation = useAppNavigation();
  // MyDeviceCard stands outside the measured view, so its height doesn't count as content. It can
  // show while the row still reports that it is empty.
  return (
    <View style={hasContent && styles.spaced}>
      {isSundrelEnabled && <MyDeviceCard onPress={() => navigation.navigate('ReviewSelections')} />}
      <View
        testID="alerts-row"
        // Behind another screen it has no size at all.
        onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && onMeasured(layout.height > 16)}
      >
        <AlertsOnMyDeviceView isNewContent={isNewContent} navigation={navigation} />
        <DynamicBundleCard navigation={navigation} style={styles.card} />
        <DynamicBundleProtectionCard />
        <ExtraToolsCard navigation={navigation} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ spaced: { paddingTop: 16 }, card: { marginTop: 8 } });
