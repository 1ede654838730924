/*
 * Shows a message and, if there is something to try again, a button. It is drawn outside the app's
 * own providers, so it uses plain React Native parts and no theme or store.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { localize } from '@/localization/localize';
import { splashScreen } from '@/platform/splashScreen';
import { useLiveRegion } from '@/ui/accessibility/useAnnouncement';

interface StartFailureProps {
  message: string;
  /**
   * Without it no button is drawn, only the message.
   */
  onRetry?: () => void;
}

/** Shown when the app can't start or go on; it stands on nothing that may be what failed. */
export function StartFailure({ message, onRetry }: StartFailureProps) {
  // In a normal start the splash screen goes once navigation is ready, which may never happen
  // here; left in place it would cover the message.
  useEffect(() => splashScreen.hide(), []);
  return (
    <View role="main" style={styles.screen}>
      <Text {...useLiveRegion(message)} role="heading" aria-level={1} style={styles.message}>
        {message}
      </Text>
      {onRetry && (
        <Pressable accessibilityRole="button" onPress={onRetry} style={styles.button}>
          <Text style={styles.buttonText}>{localize('BUTTON')('Try Again')}</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * The colours are written out because no theme can be counted on here.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: '#ffffff',
  },
  message: { fontSize: 17, lineHeight: 24, textAlign: 'center', color: '#222222' },
  button: {
    minHeight: 48,
    minWidth: 160,
    paddingHorizontal: 24,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#222222',
  },
  buttonText: { fontSize: 17, fontWeight: '600', color: '#ffffff' },
});
