/*
 * Two plain messages that differ only in their icon. Each adds the safe area's inset to its offset
 * before `BaseToast` takes the larger of that sum and the inset: with an inset of 34, an offset of
 * 8 gives 42, and none gives 34.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BaseToast } from './BaseToast';
import { toastColors } from './toastColors';

interface MessageToastProps {
  message: string;
  /** How far above the phone's own bar it stands. */
  offSet?: number;
}

export const SuccessToast = ({ message, offSet = 0 }: MessageToastProps) => (
  <BaseToast message={message} offSet={offSet + useSafeAreaInsets().bottom}>
    <Text style={styles.message}>{message}</Text>
    <CircleCheck color={toastColors.onToast} />
  </BaseToast>
);

export const FailureToast = ({ message, offSet = 0 }: MessageToastProps) => (
  <BaseToast message={message} offSet={offSet + useSafeAreaInsets().bottom}>
    <Text style={styles.message}>{message}</Text>
    <CircleAlert color={toastColors.onToast} />
  </BaseToast>
);

/**
 * The text fills the row and pushes the icon to the end.
 */
const styles = StyleSheet.create({
  message: {
    flex: 1,
    textAlign: 'left',
    fontSize: 16,
    fontWeight: '400',
    lineHeight: 28,
    letterSpacing: 0,
    color: toastColors.onToast,
  },
});
