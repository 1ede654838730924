/** Spoils every access token that is sent, so that every request goes through a refresh. For trying that out. */
const REFRESH_TOKEN_STRESS_TEST: boolean = false;

export const tokenToSend = (accessToken: string): string =>
  REFRESH_TOKEN_STRESS_TEST ? `${accessToken}_invalid` : accessToken;
