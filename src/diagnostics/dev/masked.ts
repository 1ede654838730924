/** Hides all but the last characters of a secret. */
export const masked = (secret: string, shown = 0) =>
  secret.slice(secret.length - Math.min(shown, secret.length)).padStart(secret.length, '•');
