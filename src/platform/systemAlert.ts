/*
 * Shows alerts and text prompts through React Native on a phone, and as dialogs on the simulated
 * screen. There both calls end in ask, which opens the dialog and routes its result to the
 * callbacks. Nothing is returned to the caller, so an answer arrives only through onPress,
 * onDismiss or the prompt's callback.
 */
import { Alert } from 'react-native';
import { isAndroid } from './operatingSystem';
import { isSimulated } from './phone/isSimulated';
import { open } from './phone/screen';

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

export type PromptType = 'plain-text' | 'secure-text';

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

const phoneAlert: SystemAlert = {
  alert: (title, message, buttons, options) => Alert.alert(title, message, buttons, options),
  prompt(title, message, buttonsOrCallback, type, defaultValue) {
    // Thrown at once, so shared code has to check the platform before it prompts.
    if (isAndroid) throw new Error('Android has no system prompt');
    Alert.prompt(title, message, buttonsOrCallback, type, defaultValue);
  },
};

/**
 * Input is given only for a prompt; an alert leaves it undefined.
 */
function ask(
  title: string,
  message: string | undefined,
  buttons: AlertButton[],
  { cancelable, onDismiss }: AlertOptions = {},
  input?: { isSecret: boolean; value: string },
): void {
  // Android has to be told true: an alert that leaves cancelable out cannot be cancelled here.
  const isCancelable = isAndroid && cancelable === true;
  open('dialog', { title, message, buttons, isCancelable, input }, ({ button, text }) => {
    // The button is an index, so 0 is a real answer and only undefined means that the dialog was
    // dismissed.
    if (button === undefined) onDismiss?.();
    else buttons[button]?.onPress?.(text);
  });
}

const simulatedAlert: SystemAlert = {
  alert(title, message, buttons, options) {
    // An empty list gets the OK button as well, so that there is something to press.
    ask(title, message, buttons?.length ? buttons : [{ text: 'OK' }], options);
  },
  prompt(title, message, buttonsOrCallback, type, defaultValue = '') {
    // Given buttons are used as they are. Otherwise Cancel only closes the prompt, and OK hands
    // the text to the callback, if there is one.
    const buttons = Array.isArray(buttonsOrCallback)
      ? buttonsOrCallback
      : [
          { text: 'Cancel', style: 'cancel' as const },
          { text: 'OK', onPress: (text?: string) => buttonsOrCallback?.(text ?? '') },
        ];
    ask(title, message, buttons, {}, { isSecret: type === 'secure-text', value: defaultValue });
  },
};

export const systemAlert = isSimulated ? simulatedAlert : phoneAlert;
