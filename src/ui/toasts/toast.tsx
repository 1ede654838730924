import { Fragment } from 'react';
import type { MfaVerificationCode } from '@/config/schemaEnums';
import { ignore } from '@/services/helpers/ignore';
import { SlidingToast } from './SlidingToast';
import { drawToast } from './ToastHost';
import { toasts } from './toasts';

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

interface RequestOf<Type extends keyof ToastData> {
  type: Type;
  data: ToastData[Type];
  /** Called once the toast has gone. */
  onClose?: () => void;
}

export type ToastRequest = { [Type in keyof ToastData]: RequestOf<Type> }[keyof ToastData];

let closeLast: () => void = ignore;
let count = 0;

/** A new toast takes the place of the one that shows. */
export const toast = {
  show<Type extends keyof ToastData>({ type, data, onClose }: RequestOf<Type>): void {
    closeLast();
    // Its own key has the screen reader say also what the last toast said.
    const content = <Fragment key={++count}>{toasts[type]({ data })}</Fragment>;
    const draw = (isVisible: boolean) =>
      drawToast(
        <SlidingToast isVisible={isVisible} onTimeout={close}>
          {content}
        </SlidingToast>,
        isVisible,
      );
    const close = () => {
      if (closeLast !== close) return;
      closeLast = ignore;
      draw(false);
      onClose?.();
    };
    closeLast = close;
    draw(true);
  },
  hideAll: (): void => closeLast(),
};

export const useToast = (): typeof toast => toast;
