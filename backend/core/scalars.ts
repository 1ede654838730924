/*
 * Checks the values of the custom GraphQL scalars in both directions: one function per scalar vets
 * what a resolver returns and what a request sends, be it a variable or a literal in the query.
 */
import { GraphQLError, GraphQLScalarType, Kind, type ValueNode } from 'graphql';

const literal = (node: ValueNode) => {
  if (node.kind === Kind.STRING) return node.value;
  if (node.kind === Kind.INT || node.kind === Kind.FLOAT) return Number(node.value);
  // Lists, objects and booleans end here, even for JSON.
  throw new GraphQLError('This value must come as a variable.');
};

function asMoment(value: unknown): string {
  // Date.parse alone would also take a bare date or looser text.
  if (typeof value === 'string' && /^\d{4}-\d\d-\d\dT/.test(value) && !Number.isNaN(Date.parse(value)))
    return value;
  throw new GraphQLError('A moment must be ISO 8601 text.');
}

function asLong(value: unknown): number {
  if (Number.isSafeInteger(value)) return value as number;
  throw new GraphQLError('This must be a whole number.');
}

const scalar = (name: string, check: (value: unknown) => unknown) =>
  new GraphQLScalarType({
    name,
    serialize: check,
    parseValue: check,
    parseLiteral: (node) => check(literal(node)),
  });

export const scalars = {
  DateTime: scalar('DateTime', asMoment),
  Long: scalar('Long', asLong),
  JSON: scalar('JSON', (value) => value),
};
