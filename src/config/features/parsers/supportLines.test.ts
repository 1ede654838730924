/*
 * Checks that the light parser of plain lines agrees with the phone-number library, and that other
 * lines are held back until the library is loaded.
 */
import type { FeatureSet } from '../featureTypes';
import { parsePhoneNumber } from './phoneNumber';
import { canParseLines, loadNumberParser, parseLine } from './supportLines';

// Five forms times the areas 200 to 999 make 4000 lines. The library isn't loaded into `parseLine`
// yet, so it can't cover for a form that the plain pattern misses.
test('a plain North American line is read as the phone-number library reads it', () => {
  const forms = ['+1 AAA 555 0170', '1-AAA-234-5678', '(AAA) 999-0000', 'AAA.200.1234', '+1AAA8675309'];
  const areas = Array.from({ length: 800 }, (_, index) => String(200 + index));
  const lines = forms.flatMap((form) => areas.map((area) => form.replace('AAA', area)));
  expect(lines.map(parseLine)).toEqual(lines.map(parsePhoneNumber));
});

// Loading lasts for the whole module, so the refusal has to be checked before it.
test('any other line waits for the library', async () => {
  const withLine = (phoneNumber: string) => ({ policySupportV1: { config: { phoneNumber } } }) as FeatureSet;
  expect(canParseLines(withLine('+1 202 555 0172'))).toBe(true);
  expect(canParseLines(withLine('+64 9 555 0142'))).toBe(false);
  await loadNumberParser();
  expect(canParseLines(withLine('+64 9 555 0142'))).toBe(true);
  expect(parseLine('+64 9 555 0142')?.uri).toBe('tel:+6495550142');
});
