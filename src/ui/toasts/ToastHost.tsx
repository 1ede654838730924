import { StyleSheet, View } from 'react-native';
import Toast, { type ToastConfig } from 'react-native-toast-message';
import { TOAST_DURATION, toasts } from './toasts';

const config: ToastConfig = Object.fromEntries(
  Object.entries(toasts).map(([type, draw]) => [
    type,
    ({ isVisible, props }) => (
      <View aria-hidden={!isVisible} style={styles.toast}>
        {props.data && draw(props)}
      </View>
    ),
  ]),
);

/** Where toasts appear: above its siblings, without ever taking a touch. */
export const ToastHost = () => (
  <View accessibilityLiveRegion="polite" style={styles.host}>
    <Toast
      config={config}
      type="success_toast"
      position="bottom"
      bottomOffset={0}
      avoidKeyboard={false}
      swipeable={false}
      visibilityTime={TOAST_DURATION}
      animationConfig={{ type: 'timing', duration: 250 }}
    />
  </View>
);

const styles = StyleSheet.create({
  host: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  toast: { width: '100%' },
});
