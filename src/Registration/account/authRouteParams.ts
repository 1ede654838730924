import type { AuthSuccessActions } from '@/services/account/authSuccess';

/** What the routes "Registration" and "SignIn" take, mostly from each other. */
export interface AuthRouteParams {
  phoneNumber?: string;
  /** Where a successful form leads. */
  onSuccessAction?: keyof typeof AuthSuccessActions;
  firstName?: string;
  lastName?: string;
  email?: string;
  password?: string;
}
