import { signal } from './signal';

/** What the phone tells the running app. */
export const events = {
  /** A link that leads into the app. */
  link: signal<string>(),
};
