import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext, useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localize } from '@/localization/localize';
import { Portal } from '@/ui/portal/Portal';
import { useCoveredByKeyboard } from '@/ui/screen/Uncovered';
import { FailureToast } from '@/ui/toasts/MessageToasts';

const DURATION = 5000;
/** What the user can try again with stays in reach below the message. */
const roomForButton = 80;

/** Tells of a failure until its time is over or it is tapped. */
export function MessageBar({ message, onDismiss }: { message: string; onDismiss: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const tabBar = useContext(BottomTabBarHeightContext) ?? bottom;
  const covered = tabBar + useCoveredByKeyboard();
  const timeOut = useEffectEvent(onDismiss);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each message has its own time
  useEffect(() => {
    const timer = setTimeout(() => timeOut(), DURATION);
    return () => clearTimeout(timer);
  }, [message]);
  return (
    <Portal>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={message}
        accessibilityHint={localize('LABEL')('Activate to dismiss')}
        onPress={onDismiss}
        style={[styles.bar, { bottom: covered + roomForButton }]}
      >
        <FailureToast message={message} />
      </Pressable>
    </Portal>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0 },
});
