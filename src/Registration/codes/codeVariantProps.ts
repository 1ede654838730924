import type { MfaCodeScreenParams } from '@/config/routes/onboarding';

/** What the screen for one kind of code gets: its parameters, and what to tell analytics. */
export interface CodeVariantProps<AuthMode extends MfaCodeScreenParams['authMode']> {
  params: Extract<MfaCodeScreenParams, { authMode: AuthMode }>;
  onCodeSubmitted: () => void;
  onCodeValidated: () => void;
  onCodeFailed: () => void;
  onCodeSent: () => void;
}
