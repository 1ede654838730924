import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { announceForAccessibility } from '@/ui/accessibility/announcements';
import { insets } from '@/ui/modal/insets';
import { Portal } from '@/ui/portal/Portal';
import { FailureToast } from '@/ui/toasts/MessageToasts';

const DURATION = 5000;

/** Tells of a failure until its time is over or it is tapped. */
export function MessageBar({ message, onDismiss }: { message: string; onDismiss: () => void }) {
  const timeOut = useEffectEvent(onDismiss);
  useEffect(() => {
    announceForAccessibility(message);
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
        style={styles.bar}
      >
        <FailureToast message={message} />
      </Pressable>
    </Portal>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: insets.bottom + 8 },
});
