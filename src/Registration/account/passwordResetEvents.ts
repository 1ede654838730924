import type { AnalyticsEvent } from '@/services/analytics/events';

const event = (name: string) => (): AnalyticsEvent => ({ name });

export const PasswordResetInitiated = event('Password reset initiated');
export const SendPasswordResetCodeTapped = event('Send password reset code tapped');
export const SendNewCodeTapped = event('Send new code tapped');
export const SendCodeTapped = event('Send code tapped');
export const SavePasswordTapped = event('Save password tapped');

type Result = 'Accepted' | 'Rejected' | 'Code Expired' | 'Too many attempts' | 'Error Occured';

export const SubmitVerificationCodeTapped = (result: Result): AnalyticsEvent => ({
  name: 'Submit verification code tapped',
  extras: { Result: result },
});
