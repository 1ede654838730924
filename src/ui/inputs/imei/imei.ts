/** Groups of 2, 6, 6 and 1 digits, as an IMEI is printed. */
export function formatImei(digits: string): string {
  // Groups without digits are empty strings, and `trim` takes away the spaces that joining them
  // leaves at the end, as after "12 3".
  return [digits.slice(0, 2), digits.slice(2, 8), digits.slice(8, 14), digits.slice(14, 15)].join(' ').trim();
}

export const parseImei = (typed: string): string => typed.replace(/\D/g, '');

/** The check sum of ISO/IEC 7812-1. */
export function luhnAlgorithm(digits: readonly number[]): boolean {
  if (digits.length < 2) return false;
  const sum = digits.reduceRight((total, digit, index) => {
    // Counted from the right, every second digit doubles, so the last one keeps its weight of 1.
    const weighted = (digits.length - index) % 2 === 0 ? digit * 2 : digit;
    // A doubled 7 gives 14 and counts as 14 - 9 = 5.
    return total + (weighted > 9 ? weighted - 9 : weighted);
  }, 0);
  return sum % 10 === 0;
}

export const defaultValidation = (imei: string): boolean =>
  /^\d{15}$/.test(imei) && luhnAlgorithm([...imei].map(Number));
