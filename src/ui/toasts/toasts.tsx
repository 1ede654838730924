/*
 * Each type of toast is matched here with the component that draws it. The show function looks a
 * toast up by its type and hands over its data, so every key of ToastData needs an entry.
 */
import type { JSX } from 'react';
import { CartToast } from './CartToast';
import { FailureToast, SuccessToast } from './MessageToasts';
import { MFACodeResentToast, MFACodeVerifiedToast } from './MFACodeToasts';
import type { ToastData } from './toast';

/** How long a toast stays, in milliseconds. */
export const TOAST_DURATION = 4000;

/** What draws each type of toast. */
export const toasts: { [Type in keyof ToastData]: (toast: { data: ToastData[Type] }) => JSX.Element } = {
  // The components call the distance from the bottom offSet, so toastOffset is renamed on its way.
  add_coverage: ({ data }) => <CartToast method="add" coverage={data.coverage} offSet={data.toastOffset} />,
  remove_coverage: ({ data }) => (
    <CartToast method="remove" coverage={data.coverage} offSet={data.toastOffset} />
  ),
  // This data already has offSet and the component's other props, so it is passed on whole.
  mfa_code_resent: ({ data }) => <MFACodeResentToast {...data} />,
  mfa_code_verified: ({ data }) => <MFACodeVerifiedToast {...data} />,
  success_toast: ({ data }) => <SuccessToast message={data.message} offSet={data.toastOffset} />,
  failure_toast: ({ data }) => <FailureToast message={data.message} offSet={data.toastOffset} />,
};
