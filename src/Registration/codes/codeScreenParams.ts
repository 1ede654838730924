import type { CustomerAddress } from '@/services/account/customerInfo';
import type { MfaVerificationCode } from '@/services/schemaEnums';

/** A customer's contacts: as they are, or masked by the gateway. */
export interface MfaContacts {
  email?: string;
  lineNumber?: string;
}

/** What the code is for decides what the screen needs to know. */
export type MfaCodeScreenParams =
  | {
      authMode: 'register';
      /** How the code travels. */
      mfaType?: MfaVerificationCode;
      providedContacts: MfaContacts;
      maskedContacts?: MfaContacts;
    }
  | {
      /** Proves a changed e-mail address. */
      authMode: 'registrationEmailUpdate';
      mfaType?: MfaVerificationCode;
      providedContacts: MfaContacts;
      maskedContacts?: MfaContacts;
      address: CustomerAddress;
      lineNumber: string;
      email: string;
      /** The customer token of the sign-up. */
      token: string;
    }
  | {
      authMode: 'signIn';
      providedContacts: MfaContacts;
      /** The identity provider's, got with the password. */
      accessToken: string;
    };

/** What the screen for one kind of code gets: its parameters, and what to tell analytics. */
export interface CodeVariantProps<AuthMode extends MfaCodeScreenParams['authMode']> {
  params: Extract<MfaCodeScreenParams, { authMode: AuthMode }>;
  onCodeSubmitted: () => void;
  onCodeValidated: () => void;
  onCodeFailed: () => void;
  onCodeSent: () => void;
}
