import { type AlertButton, systemAlert } from '@/platform/systemAlert';

/** An alert that only its buttons close. */
export const showBlockingAlert = (title: string, message: string, ...buttons: AlertButton[]): void =>
  systemAlert.alert(title, message, buttons, { cancelable: false });
