import { type DefinitionNode, type DocumentNode, Kind, parse } from 'graphql';

/** A document whose text is parsed at its first use: a start loads many and sends few. */
export function parsedWhenUsed(source: string, fragments: readonly DocumentNode[]): DocumentNode {
  return {
    kind: Kind.DOCUMENT,
    get definitions(): readonly DefinitionNode[] {
      const own = parse(source, { noLocation: true }).definitions;
      // Two fragments may bring the same third one along.
      const value = [...new Set([...own, ...fragments.flatMap(({ definitions }) => definitions)])];
      Object.defineProperty(this, 'definitions', { value, writable: true });
      return value;
    },
  };
}
