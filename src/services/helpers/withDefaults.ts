type Given<Sent, Defaults> = Omit<Sent, keyof Defaults> & {
  [Name in keyof Sent & keyof Defaults]-?: NonNullable<Sent[Name]>;
};

/** What a server sent, with `defaults` in place of what it left out. */
export function withDefaults<
  Sent extends object,
  Defaults extends { [Name in keyof Sent]?: NonNullable<Sent[Name]> },
>(sent: Sent, defaults: Defaults): Given<Sent, Defaults> {
  const missing = Object.entries(defaults).filter(([name]) => sent[name as keyof Sent] == null);
  return { ...sent, ...Object.fromEntries(missing) } as Given<Sent, Defaults>;
}
