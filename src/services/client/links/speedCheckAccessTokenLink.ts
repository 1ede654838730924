import { SetContextLink } from '@apollo/client/link/context';
import { SecureKeyValueStorage } from '../../storage/secureKeyValueStorage';

/** Where the speed check keeps the token that its page hands over. */
export const SPEED_CHECK_TOKEN_KEYS = 'speed_check_token';
export const SPEED_CHECK_SECURE_STOTAGE_LOCATION = 'default';

export const speedCheckAccessTokenLink = new SetContextLink(async ({ headers }) => {
  const token = await SecureKeyValueStorage.getString(
    SPEED_CHECK_TOKEN_KEYS,
    SPEED_CHECK_SECURE_STOTAGE_LOCATION,
  );
  return { headers: { ...headers, ...(token && { 'X-Speed-Check-Authorization': token }) } };
});
