import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, Text } from 'react-native';
import { BaseToast } from './BaseToast';
import { toastColors } from './toastColors';

interface MessageToastProps {
  message: string;
  offSet?: number;
}

export const SuccessToast = ({ message, offSet }: MessageToastProps) => (
  <BaseToast message={message} offSet={offSet}>
    <Text style={styles.message}>{message}</Text>
    <CircleCheck color={toastColors.onToast} />
  </BaseToast>
);

export const FailureToast = ({ message, offSet }: MessageToastProps) => (
  <BaseToast message={message} offSet={offSet}>
    <Text style={styles.message}>{message}</Text>
    <CircleAlert color={toastColors.onToast} />
  </BaseToast>
);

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
