import type { Control } from './view';

/** What a user presses to leave, the likeliest first. The phone's questions for a permission are answered with yes. */
const waysOut = [
  /^(Allow|While using the app)$/,
  /^(Cancel|No|Not now|No,? thanks)$/i,
  /^(Close|Back\b|Go back|End (call|chat|session|test)$)|, back$/i,
  /^(OK|Got it|Done|Dismiss|Skip)\b/i,
];

/** From 0 for the likeliest way out to 1 for a control that doesn't say that it is one. */
export function rankAsWayOut({ name }: Control): number {
  const rank = waysOut.findIndex((words) => words.test(name));
  return rank < 0 ? 1 : rank / waysOut.length;
}

export const isRefusal = ({ name }: Control): boolean => name === 'Cancel' || name === 'No';

/** Nearly every screen has these, a dead end too. */
export const isEverywhere = ({ name }: Control): boolean => name === 'Settings' || name === 'Live Support';

/** Below the tabs these would only repeat what the walk does anyway. */
export const isRoutine = ({ name }: Control): boolean =>
  /^(Settings$|Go back|Back\b|Close|Dismiss)|, back$/.test(name);

/** These come last on their screen. */
export const isFinal = (id: string): boolean => /sign out|log ?out|delete|remove/i.test(id);
