/** The local domain that one carrier's home gateways append to the names of devices. */
export const VLQ_SUFFIX = '.vlqlocal.net';

/**
 * Spellings that plain capitals would get wrong.
 */
const ownSpellings = ['iPhone', 'iPad', 'iMac'];

/**
 * The words go into the pattern unescaped, so they must hold no special characters.
 */
const anyOf = (words: string[]) => new RegExp(words.join('|'), 'gi');

const dropSuffix = (text: string, suffix: string) =>
  text.endsWith(suffix) ? text.slice(0, -suffix.length) : text;
const spaceAtHyphens = (text: string) => text.replaceAll('-', ' ');
/**
 * "corasiphone two" becomes "coras iphone  two", and the double space is then closed up.
 */
const ensureSpaceAroundWords = (text: string, words: string[]) =>
  text.replace(anyOf(words), ' $& ').replace(/ +/g, ' ').trim();
const capitalizeEachWord = (text: string) => text.replace(/(^| )\S/g, (start) => start.toUpperCase());
const replaceCaseInsensitiveMatchedWords = (text: string, words: string[]) =>
  words.reduce((result, word) => result.replace(anyOf([word]), word), text);

/**
 * Finds lower case only, which `vlqFormatter` has seen to.
 */
const _renameDslDevice = (name: string): string => name.replace('dsldevice', 'modem');

/**
 * Own spellings come last, since capitals would turn "iPhone" into "IPhone". "corasiphone-two"
 * goes through "coras iphone two" and "Coras Iphone Two" to "Coras iPhone Two".
 */
function _formatDeviceName(name: string): string {
  const words = ensureSpaceAroundWords(spaceAtHyphens(_renameDslDevice(name)), ownSpellings);
  return replaceCaseInsensitiveMatchedWords(capitalizeEachWord(words), ownSpellings);
}

/** Makes "Coras iPhone" of "corasiphone.vlqlocal.net". */
export const vlqFormatter = (name: string): string =>
  _formatDeviceName(dropSuffix(name.toLowerCase(), VLQ_SUFFIX));
