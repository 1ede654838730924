/*
 * Lays out the Call and Chat buttons side by side for the channels whose state is 'enabled'; a
 * channel in another state is left out entirely.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import type { LiveSupportActions } from '../actions/liveSupportActions';
import { CallIcon, ChatIcon } from './icons';

interface ButtonsProps extends LiveSupportActions {
  /**
   * Applies to both buttons and has no influence on which of them are drawn.
   */
  disabled?: boolean;
  isLoading?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
}

export function Buttons({
  liveSupportCall: call,
  liveSupportChat: chat,
  disabled,
  isLoading,
  buttonStyle,
}: ButtonsProps) {
  // Shared so that both buttons look alike; buttonStyle comes last and can override flex and
  // width.
  const look = { disabled, isLoading, style: [styles.button, buttonStyle] };
  return (
    <View style={styles.row}>
      {call.state === 'enabled' && (
        <DarkButton {...look} title={localize('BUTTON')('Call')} Icon={CallIcon} onPress={call.start} />
      )}
      {chat.state === 'enabled' && (
        <>
          <View style={styles.space} />
          <DarkButton {...look} title={localize('BUTTON')('Chat')} Icon={ChatIcon} onPress={chat.start} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row' },
  button: { flex: 1, width: 'auto' },
  space: { width: 16 },
});
