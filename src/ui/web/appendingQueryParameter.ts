/**
 * The address with this query parameter, in place of an earlier one of the same name or after the others, which stay as
 * they are written: a signed address must not change.
 */
export function appendingQueryParameter(address: string, name: string, value: string): string {
  const [, page = '', query = '', anchor = ''] = /^([^?#]*)(?:\?([^#]*))?(.*)$/s.exec(address) ?? [];
  const parameter = `${encodeURIComponent(name)}=${encodeURIComponent(value)}`;
  const others = query.split('&').filter(Boolean);
  const isNamesake = (other: string) => new URLSearchParams(other).has(name);
  const parameters = others.some(isNamesake)
    ? others.map((other) => (isNamesake(other) ? parameter : other))
    : [...others, parameter];
  return `${page}?${parameters.join('&')}${anchor}`;
}
