/**
 * Under which tokens an operation is sent: none, those of the install, or those of its signed-in user. An
 * operation that names no realm is sent under "user".
 */
export type TokenRealm = 'none' | 'appInstall' | 'user';

/** The tokens that a request was sent under, to tell later whether they are still the ones of this phone. */
export interface SentUnder {
  generation: number;
  accessToken?: string;
}

declare module '@apollo/client' {
  interface DefaultContext {
    realm?: TokenRealm;
    sentUnder?: SentUnder;
    /** Whatever becomes of the answer: a second request would do it a second time. */
    isSentOnce?: boolean;
  }
}
