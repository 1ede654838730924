/**
 * Judges e-mail addresses with two checks, which `defaultValidation` joins: a pattern for RFC 822,
 * built up from the string pieces below, and a narrower rule for user names. `String.raw` keeps
 * the backslashes for `RegExp` to read.
 */
const atomCharacter = String.raw`[^\u0000-\u0020"(),.:;<>@[\\\]\u007f-\u00ff]`;
const escaped = String.raw`\\[\u0000-\u007f]`;
const quotedString = String.raw`"(?:[^\r"\\\u0080-\u00ff]|${escaped})*"`;
const domainLiteral = String.raw`\[(?:[^\r[\\\]\u0080-\u00ff]|${escaped})*\]`;
const word = `(?:${atomCharacter}+|${quotedString})`;
const subDomain = `(?:${atomCharacter}+|${domainLiteral})`;
const addressSpecification = new RegExp(String.raw`^${word}(?:\.${word})*@${subDomain}(?:\.${subDomain})*$`);

export const rfc822Validation = (email: string): boolean => addressSpecification.test(email);

/** What the identity provider accepts as a user name. */
export function oktaValidation(email: string): boolean {
  if (!/^[A-Za-z0-9!#$%&'*+\-/=?^_{|}~`.@]+$/.test(email)) return false;
  const [local = '', domain, ...rest] = email.split('@');
  if (domain === undefined || rest.length > 0) return false;
  if (local.startsWith('.') || local.endsWith('.') || local.includes('..')) return false;
  const labels = domain.split('.');
  const lastLength = labels.at(-1)?.length ?? 0;
  return labels.length >= 2 && lastLength >= 2 && lastLength <= 20;
}

export function defaultValidation(email: string): boolean {
  // Each check catches what the other lets through: 'ana@mail..com' fails only the pattern, and
  // 'ana@mail' only `oktaValidation`.
  const trimmed = email.trim();
  return rfc822Validation(trimmed) && oktaValidation(trimmed);
}
