/*
 * Names the analytics events of the password reset, the first of which `startPasswordReset`
 * tracks.
 */
import { plainEvent } from '@/services/analytics/eventMakers';
import type { AnalyticsEvent } from '@/services/analytics/events';

export const PasswordResetInitiated = plainEvent('Password reset initiated');
export const SendPasswordResetCodeTapped = plainEvent('Send password reset code tapped');
export const SendNewCodeTapped = plainEvent('Send new code tapped');
export const SendCodeTapped = plainEvent('Send code tapped');
export const SavePasswordTapped = plainEvent('Save password tapped');

/**
 * These strings go out unchanged as the `Result` extra of the event below, so rewording one
 * changes the values that analytics receives.
 */
type Result = 'Accepted' | 'Rejected' | 'Code Expired' | 'Too many attempts' | 'Error Occured';

export const SubmitVerificationCodeTapped = (result: Result): AnalyticsEvent => ({
  name: 'Submit verification code tapped',
  extras: { Result: result },
});
