/** A flag is on when its node is there, whatever it holds. */
export const isPresent = (node: object | null | undefined): boolean => node != null;

/** A node without its configuration counts as absent, although the schema promises one. */
export const configOf = <Config>(node: { config: Config } | null | undefined): NonNullable<Config> | null =>
  typeof node?.config === 'object' ? node.config : null;

/** The entries of a list that have their `name`; what a server leaves out costs its own entry. */
export const entriesWith = <Name extends string, Entry extends { [Key in Name]?: unknown }>(
  name: Name,
  entries: readonly Entry[] | null | undefined,
) =>
  (entries ?? []).filter(
    (entry): entry is Entry & { [Key in Name]: NonNullable<Entry[Key]> } => entry[name] != null,
  );

/** A blank text counts as absent. One that can be used is never trimmed. */
export const isUsable = (text: string | null | undefined): text is string =>
  typeof text === 'string' && text.trim() !== '';
