import { Alert } from 'react-native';
import { isAndroid } from '../operatingSystem';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  /** A prompt hands the typed text on. */
  onPress?: (text?: string) => void;
}

export interface AlertOptions {
  /** Whether a tap outside or the back button closes it; only Android asks. */
  cancelable?: boolean;
  onDismiss?: () => void;
}

type PromptType = 'plain-text' | 'secure-text';

export interface SystemAlert {
  alert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void;
  /** Only an iPhone has a system prompt of its own. */
  prompt(
    title: string,
    message?: string,
    buttonsOrCallback?: AlertButton[] | ((text: string) => void),
    type?: PromptType,
    defaultValue?: string,
  ): void;
}

export const systemAlert: SystemAlert = {
  alert: (title, message, buttons, options) => Alert.alert(title, message, buttons, options),
  prompt(title, message, buttonsOrCallback, type, defaultValue) {
    if (isAndroid) throw new Error('Android has no system prompt');
    Alert.prompt(title, message, buttonsOrCallback, type, defaultValue);
  },
};
