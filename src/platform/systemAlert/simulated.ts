/*
 * Draws alerts and prompts as dialogs on the simulated phone. Both calls settle their buttons
 * first and then go through ask, which passes the result on to the pressed button or to onDismiss.
 */
import { isAndroid } from '../operatingSystem';
import { open } from '../phone/screen';
import type { AlertButton, AlertOptions, SystemAlert } from '.';

function ask(
  title: string,
  message: string | undefined,
  buttons: AlertButton[],
  { cancelable, onDismiss }: AlertOptions = {},
  input?: { isSecret: boolean; value: string },
): void {
  const isCancelable = isAndroid && cancelable === true;
  open('dialog', { title, message, buttons, isCancelable, input }, ({ button, text }) => {
    // Button 0 is the first one, so the test is for undefined and not for a falsy value.
    if (button === undefined) onDismiss?.();
    else buttons[button]?.onPress?.(text);
  });
}

export const systemAlert: SystemAlert = {
  alert(title, message, buttons, options) {
    ask(title, message, buttons?.length ? buttons : [{ text: 'OK' }], options);
  },
  prompt(title, message, buttonsOrCallback, type, defaultValue = '') {
    // A callback becomes the OK button's onPress, which turns missing text into an empty string;
    // Cancel does not call it.
    const buttons = Array.isArray(buttonsOrCallback)
      ? buttonsOrCallback
      : [
          { text: 'Cancel', style: 'cancel' as const },
          { text: 'OK', onPress: (text?: string) => buttonsOrCallback?.(text ?? '') },
        ];
    ask(title, message, buttons, {}, { isSecret: type === 'secure-text', value: defaultValue });
  },
};
