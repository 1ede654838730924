/*
 * Lays out a how-to screen: picture, numbered steps, optional note and one button. The content
 * scrolls when it is too tall and otherwise fills the screen with the button at the bottom.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DarkButton } from '@/ui/buttons/PillButtons';
import type { Drawing } from '@/ui/illustrations/drawings';
import { InstructionView } from '@/ui/screen/InstructionView';
import { useDimensions } from '@/ui/screen/useDimensions';
import { Body } from '@/ui/text/typography';

interface PresenterProps {
  Picture: Drawing;
  steps: readonly { serialNo: string; title: string; description: string }[];
  /** Stands under the steps. */
  note?: string;
  buttonTitle: string;
  onPress: () => void;
}

/**
 * Used for the picture's style as well as its width, which loses it on both sides.
 */
const margin = 16;
/**
 * Matches the canvas of 358 by 176 that both how-to pictures are drawn on.
 */
const pictureRatio = 358 / 176;

/** Some steps of the trade-in with their picture, and the button that leads on. */
export function Presenter({ Picture, steps, note, buttonTitle, onPress }: PresenterProps) {
  // On a window 390 wide the picture gets 390 - 32 = 358, and so a height of 176.
  const width = useDimensions().window.width - 2 * margin;
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}>
      <View>
        <View aria-hidden accessibilityIgnoresInvertColors style={styles.picture}>
          <Picture width={width} height={width / pictureRatio} />
        </View>
        {steps.map((step) => (
          <InstructionView key={step.serialNo} {...step} />
        ))}
        {note && <Body style={styles.note}>{note}</Body>}
      </View>
      <DarkButton title={buttonTitle} onPress={onPress} style={styles.button} />
    </ScrollView>
  );
}

/**
 * flexGrow lets short content fill the screen, so that space-between has room to push the button
 * down.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between' },
  picture: { margin, borderRadius: 8, overflow: 'hidden' },
  note: { fontStyle: 'italic', margin },
  button: { width: '80%', alignSelf: 'center' },
});
