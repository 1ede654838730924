/** The address with this query parameter, in place of an earlier one of the same name or after the others. */
export function appendingQueryParameter(address: string, name: string, value: string): string {
  const url = new URL(address);
  url.searchParams.set(name, value);
  return url.href;
}
