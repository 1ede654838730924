import type { PhoneSystem } from '../pieces/devices';

/** The pictures of the welcome carousel show phones like the user's own. */
export interface WelcomePictureProps {
  width: number;
  height: number;
  system: PhoneSystem;
}
