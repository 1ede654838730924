/*
 * Builds the analytics events of launching, registering, signing in and out, and entering
 * passcodes. They are plain objects: nothing is sent here, the caller hands them to the analytics.
 * Registering and signing in also name Intercom as an extra tracker.
 */
import type { AnalyticsEvent } from '../analytics/events';
import { intercomAnalyticsTracker } from '../analytics/intercomAnalyticsTracker';

export const ApplicationLaunchedEvent = (): AnalyticsEvent => ({ name: 'Application launched' });

export const UserRegisteredEvent = (): AnalyticsEvent => ({
  name: 'User registered',
  extraTrackers: [intercomAnalyticsTracker],
});

export const UserSignedInEvent = (): AnalyticsEvent => ({
  name: 'User signed in',
  extraTrackers: [intercomAnalyticsTracker],
});

export const UserUpgradedFromQB2Event = (): AnalyticsEvent => ({ name: 'User upgraded from Quenby 2.x' });

export const UserSignedOutEvent = (): AnalyticsEvent => ({ name: 'User signed out' });

type Flow = 'Registration' | 'Sign-In' | 'Password reset';
type VerificationType = 'Email' | 'Phone number';

export const OneTimePasscodeSentEvent = (
  flow: Flow,
  numGenerated: number,
  verificationType: VerificationType,
): AnalyticsEvent => ({
  name: 'One-time passcode sent',
  extras: { 'Flow name': flow, 'Passcode count': numGenerated, 'Verification type': verificationType },
});

/**
 * The first call fixes the name, the second fills in the details, so that the events made from it
 * share the same keys. Both counts are plain numbers and compile when swapped: (2, 'Sign-In', 1,
 * 'Email') means two attempts and one passcode.
 */
const submission =
  (name: string) =>
  (
    numAttempts: number,
    flow: Flow,
    numGenerated: number,
    verificationType: VerificationType,
  ): AnalyticsEvent => ({
    name,
    extras: {
      'Attempts count': numAttempts,
      'Flow name': flow,
      'Passcode count': numGenerated,
      'Verification type': verificationType,
    },
  });

/**
 * Evaluated while the module loads, so it must stay below submission.
 */
export const OneTimePasscodeSubmittedEvent = submission('One-time passcode entered');
export const OneTimePasscodeVerificationCompletedEvent = submission(
  'One-time passcode verification completed',
);
export const OneTimePasscodeVerificationFailedEvent = submission('One-time passcode verification failed');
