/*
 * Lists the devices that a scan has identified as cards to tick, between a header with the
 * progress and a footer about the rest. Ticks are kept by position in the list, and the ticked
 * devices go to the caller when the bar is pressed. Progress is the gate: below 100 neither the
 * bar nor the footer appears.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import type { NamedDevice } from '@/services/devices/deviceNameFormatter';
import type { InTurn } from '@/services/helpers/queue';
import { Body, Caption1, Headline } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { BottomBar, useRoomForBar } from '../add/BottomBar';
import { ResultCard } from '../add/ResultCard';
import { TranslationContainer, useCardAnimationQueue } from '../add/TranslationContainer';
import { type DeviceRow, useDeviceSelections } from '../add/useDeviceSelections';
import { ScanProgressBar } from './ScanProgressBar';

export interface ScanResults {
  /** In percent. */
  progress: number;
  /**
   * A device's position serves as its key and as the handle for its tick, so new finds belong at
   * the end. One put in front would shift both.
   */
  identifiedDevices: readonly DeviceRow[];
  /**
   * Only a number: these devices appear in the words of the header and footer and can't be ticked.
   */
  unidentifiedDevices: number;
}

export function WifiScanView({
  onAddDevices,
  ...scan
}: ScanResults & { onAddDevices: (devices: NamedDevice[]) => void }) {
  const { progress, identifiedDevices } = scan;
  const { lightBackground } = useTheme().colors;
  // With `true` the devices start out ticked, and the user unticks what isn't wanted.
  const { isSelected, selected, toggle } = useDeviceSelections(identifiedDevices, true);
  // Shared by the cards and the footer, so that their entrances are ordered together. A queue for
  // each would leave them unaware of one another.
  const queueAnimation = useCardAnimationQueue();
  // The list keeps room for the bar from the start, so its padding doesn't jump when the bar
  // appears at 100 percent.
  return (
    <View style={[styles.screen, { backgroundColor: lightBackground }]}>
      <FlatList
        data={identifiedDevices}
        keyExtractor={(_, position) => String(position)}
        contentContainerStyle={{ paddingBottom: useRoomForBar() }}
        ListHeaderComponent={<ScanHeader {...scan} />}
        renderItem={({ item, index }) => (
          <TranslationContainer queueAnimation={queueAnimation}>
            <ResultCard {...item} selected={isSelected(index)} onSelected={(state) => toggle(index, state)} />
          </TranslationContainer>
        )}
        ListFooterComponent={<FooterWrapper {...scan} queueAnimation={queueAnimation} />}
      />
      {progress >= 100 && <BottomBar numSelected={selected.length} onPress={() => onAddDevices(selected)} />}
    </View>
  );
}

const counted = localize('TITLE');

function ScanHeader({ progress, identifiedDevices, unidentifiedDevices }: ScanResults) {
  // The count picks the plural form and fills the placeholder: 0 gives '0 identified devices' and
  // 1 gives '1 identified device'.
  const identified = counted(
    {
      other: '{{count}} identified devices',
      zero: '{{count}} identified devices',
      one: '{{count}} identified device',
    },
    { count: identifiedDevices.length },
  );
  // Worded apart from the first count, since each needs its own plural, as in '1 identified device
  // | 2 other devices'.
  const others = counted(
    { other: '{{count}} other devices', zero: '{{count}} other devices', one: '{{count}} other device' },
    { count: unidentifiedDevices },
  );
  return (
    <View style={styles.block}>
      <ScanProgressBar progress={progress} />
      <Caption1 style={styles.text}>{[identified, others].join(' | ')}</Caption1>
    </View>
  );
}

/** Rises once the scan is over, if it has left devices unidentified. */
function FooterWrapper({
  progress,
  unidentifiedDevices,
  queueAnimation,
}: ScanResults & { queueAnimation: InTurn }) {
  // At 99 the footer stays away whatever the count. At 100 it shows for 2 devices left over and
  // stays away for 0.
  if (progress < 100 || (progress === 100 && unidentifiedDevices === 0)) return null;
  return (
    <TranslationContainer queueAnimation={queueAnimation}>
      <ScanFooter unidentifiedDevices={unidentifiedDevices} />
    </TranslationContainer>
  );
}

function ScanFooter({ unidentifiedDevices }: { unidentifiedDevices: number }) {
  // The sentence is one label, so the words that change with the number are put into it: 1 gives
  // 'There is 1 other device' and 'add this', 2 gives 'There are 2 other devices' and 'add these'.
  const words =
    unidentifiedDevices === 1
      ? { existVerb: 'is', deviceNoun: 'device', demonstrativePronoun: 'this' }
      : { existVerb: 'are', deviceNoun: 'devices', demonstrativePronoun: 'these' };
  return (
    <View style={styles.block}>
      <Headline accessibilityRole="header">{localize('TITLE')('Not seeing a device?')}</Headline>
      <Body style={styles.text}>
        {localize('LABEL')(
          "There {{existVerb}} {{unidentifiedDevices}} other {{deviceNoun}} on your network that can't be fully identified. You can add {{demonstrativePronoun}} and any other missing devices later.",
          { ...words, unidentifiedDevices },
        )}
      </Body>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  block: { alignItems: 'center', padding: 24, gap: 12 },
  text: { textAlign: 'center' },
});
