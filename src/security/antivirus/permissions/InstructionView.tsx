/*
 * Shows the numbered steps for enabling the accessibility service, chosen by the device's
 * manufacturer and system version.
 */
import { StyleSheet, View } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { useAnswer } from '@/services/helpers/useAnswer';
import { Body1, Headline } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { accessibilitySteps } from './accessibilitySteps';

/**
 * A failed query still gives a string, so the steps appear even when the manufacturer can't be
 * read.
 */
const askForMaker = () => deviceInfo.getManufacturer().catch(() => '');

export function InstructionView() {
  // Undefined means the answer is still pending. Nothing is drawn until then, which avoids showing
  // steps that change a moment later.
  const [maker] = useAnswer(askForMaker, undefined);
  return (
    maker !== undefined && <OrderedList elements={accessibilitySteps(maker, deviceInfo.getSystemVersion())} />
  );
}

/**
 * The step text serves as the key, so no two steps in a list may be the same. Badges count from 1.
 */
const OrderedList = ({ elements }: { elements: string[] }) => (
  <View role="list" style={styles.list}>
    {elements.map((step, index) => (
      <View key={step} role="listitem" accessible style={styles.row}>
        <Badge>
          <Count maxFontSizeMultiplier={1.3}>{index + 1}</Count>
        </Badge>
        <Headline style={styles.step}>{step}</Headline>
      </View>
    ))}
  </View>
);

const Badge = styled(View, {
  minWidth: 26,
  minHeight: 26,
  borderRadius: 26,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: theme.colors.networkSecureColor,
});
const Count = styled(Body1, { color: theme.colors.countColor });

const styles = StyleSheet.create({
  list: { gap: 20 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  step: { flex: 1, paddingTop: 2 },
});
