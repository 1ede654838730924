/*
 * Shows the main button of a result and, where there is one, a secondary button below it.
 */
import { View } from 'react-native';
import { DarkButton } from '@/ui/buttons/PillButtons';
import type { ResultLayout } from './determineScreen';

export interface FailedStateButtonsProps {
  buttons: ResultLayout['buttons'];
  onPrimary: () => void;
  onSecondary?: () => void;
}

/**
 * The secondary button needs both its text and its handler. A success supplies neither and shows
 * Continue alone.
 */
export const FailedStateButtons = ({
  buttons: { primaryButtonText, secondaryButtonText },
  onPrimary,
  onSecondary,
}: FailedStateButtonsProps) => (
  <View>
    <DarkButton testID="continue-btn" title={primaryButtonText} onPress={onPrimary} />
    {secondaryButtonText && onSecondary && (
      <DarkButton
        secondary
        testID="light"
        title={secondaryButtonText}
        style={{ marginTop: 0 }}
        onPress={onSecondary}
      />
    )}
  </View>
);
