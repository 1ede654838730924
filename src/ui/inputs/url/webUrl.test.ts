/*
 * Checks which texts count as full web addresses: an http or https scheme in either case, a host
 * of at least two labels, and no blanks anywhere, even in the path.
 */
import { validateWebUrl } from './webUrl';

test.each([
  ['https://example.com', true],
  ['HTTP://www.example.com:8080/a/b?c=d&e=%20#f', true],
  ['https://my_home.example.com/', true],
  ['https://bücher.example/', true],
  ['http://192.168.0.1/status', true],
  ['example.com', false],
  ['//example.com', false],
  ['ftp://example.com', false],
  ['javascript:alert(1)//https://example.com', false],
  ['https://', false],
  ['https://example', false],
  ['https://exa mple.com', false],
  ['https://example.com/a b', false],
  ['', false],
])('%j is a web address: %s', (url, valid) => {
  expect(validateWebUrl(url)).toBe(valid);
});
