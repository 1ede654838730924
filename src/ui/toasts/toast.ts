import Toast from 'react-native-toast-message';
import type { MfaVerificationCode } from '../../services/schemaEnums';

interface MessageToast {
  message: string;
  /** How far above the bottom edge the toast stands. */
  toastOffset?: number;
}

interface CoverageToast {
  coverage: { productName: string; creditPoints: number };
  toastOffset?: number;
}

/** What each type of toast tells. */
export interface ToastData {
  success_toast: MessageToast;
  failure_toast: MessageToast;
  mfa_code_resent: {
    mfaType?: MfaVerificationCode;
    recipients: { email?: string; lineNumber?: string };
    offSet?: number;
  };
  mfa_code_verified: { mfaType?: MfaVerificationCode; offSet?: number };
  add_coverage: CoverageToast;
  remove_coverage: CoverageToast;
}

export type ToastRequest = {
  [Type in keyof ToastData]: {
    type: Type;
    data: ToastData[Type];
    /** Called once the toast has gone. */
    onClose?: () => void;
  };
}[keyof ToastData];

let reportClosed = () => {};

/** A new toast takes the place of the one that shows. */
export const toast = {
  show({ type, data, onClose }: ToastRequest): void {
    reportClosed();
    let isOpen = true;
    const close = () => {
      if (isOpen) onClose?.();
      isOpen = false;
    };
    reportClosed = close;
    Toast.show({ type, props: { data }, onHide: close });
  },
  hideAll(): void {
    Toast.hide();
    reportClosed();
  },
};

export const useToast = (): typeof toast => toast;
