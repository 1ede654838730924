import { Keyboard } from 'react-native';
import { isIOS } from '../operatingSystem';

/** Tells when the keyboard comes and goes; an iPhone does so beforehand. Answers with the way to stop. */
export function onKeyboardChange(listener: (isVisible: boolean) => void): () => void {
  const subscriptions = [
    Keyboard.addListener(isIOS ? 'keyboardWillShow' : 'keyboardDidShow', () => listener(true)),
    Keyboard.addListener(isIOS ? 'keyboardWillHide' : 'keyboardDidHide', () => listener(false)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
