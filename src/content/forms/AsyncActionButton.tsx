/*
 * Draws a submit button that takes one press and acts on it once loading is over. A press moves
 * the state from `none` to `waiting`, and the effect moves it on to `done` and calls the handler.
 * Nothing leads back to `none`, so a parent that wants to allow another press has to mount a new
 * button.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAndroid } from '@/platform/operatingSystem';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { BusyIndicator } from '@/ui/loading/BusyIndicator';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface AsyncActionButtonProps {
  submitButtonText: string;
  /** A press waits for its end. */
  loading?: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** Can be pressed once. */
export function AsyncActionButton({
  submitButtonText,
  loading = false,
  disabled,
  onPress,
}: AsyncActionButtonProps) {
  const { primary } = useTheme().colors;
  const [press, setPress] = useState<'none' | 'waiting' | 'done'>('none');
  const isPressed = press !== 'none';

  // Runs the handler of the latest render, so a press that had to wait acts on current values.
  const act = useEffectEvent(onPress);
  useEffect(() => {
    if (press !== 'waiting' || loading) return;
    // Once this is set, later changes of `loading` stop at the check above and can't act again.
    setPress('done');
    act();
  }, [press, loading]);

  return (
    <View>
      <DarkButton
        testID="spinner-submit-button"
        // A blank keeps the button's height.
        title={isPressed ? '\u00a0' : submitButtonText}
        accessibilityLabel={submitButtonText}
        disabled={disabled || isPressed}
        onPress={() => setPress('waiting')}
      />
      {isPressed && loading && (
        <BusyIndicator color={isAndroid ? primary : undefined} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}
