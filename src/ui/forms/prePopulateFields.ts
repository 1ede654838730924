type SetValue = (value: string) => void;

/** Fills a form that starts with an e-mail address, a password and a phone number with what its route brings. */
export function prePopulateFields(helpers: { route: { params?: object } }, ...setters: SetValue[]): void {
  const params: Record<string, unknown> = { ...helpers.route.params };
  for (const [position, name] of ['email', 'password', 'phoneNumber'].entries()) {
    const value = params[name];
    if (typeof value === 'string' && value) setters[position]?.(value);
  }
}
