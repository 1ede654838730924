import { readdirSync, readFileSync } from 'node:fs';
import { GraphQLError, type GraphQLSchema } from 'graphql';
import { createSchema, createYoga, type Plugin } from 'graphql-yoga';
import { type Context, makeRecords, type Records, type Resolvers, type Server } from './context.ts';
import { scalars } from './scalars.ts';

/** Resolvers, or a function that makes them together with state of their own. */
export type Area = Resolvers | ((records: Records) => Resolvers);

/** What the GraphQL library refuses by itself gets a code that the app knows, too. */
const errorCodes: Plugin = {
  onResultProcess({ result }) {
    for (const { errors } of [result].flat() as { errors?: readonly GraphQLError[] }[]) {
      for (const { extensions } of errors ?? []) {
        if (!/^[a-z_]+$/.test(String(extensions.code ?? ''))) extensions.code = 'unknown';
      }
    }
  },
};

/** A fault of ours: the log gets its stack, never the request. */
function maskError(error: unknown): Error {
  const cause = error instanceof GraphQLError ? error.originalError : error;
  if (error instanceof GraphQLError && (!cause || cause instanceof GraphQLError)) return error;
  console.error((cause as Error | undefined)?.stack ?? 'A resolver failed without an error.');
  return new GraphQLError('Something went wrong on our side.', { extensions: { code: 'unknown' } });
}

function schemaOf(folder: string, resolvers: Resolvers[]) {
  const typeDefs = readdirSync(folder)
    .filter((file) => file.endsWith('.graphql'))
    .map((file) => readFileSync(`${folder}/${file}`, 'utf8'))
    .join('\n');
  const declared = Object.entries(scalars).filter(([name]) =>
    new RegExp(`^scalar ${name}\\b`, 'm').test(typeDefs),
  );
  return createSchema<Context>({ typeDefs, resolvers: [Object.fromEntries(declared), ...resolvers] });
}

const checks: (() => void)[] = [];

/** Ends the start when a query or mutation has no resolver: the library would answer null without a word. */
export function checkResolvers(): void {
  for (const check of checks) check();
}

function requireResolvers(folder: string, schema: GraphQLSchema): void {
  for (const type of [schema.getQueryType(), schema.getMutationType()]) {
    for (const { name, resolve } of Object.values(type?.getFields() ?? {})) {
      if (!resolve) {
        throw new Error(
          `${type?.name}.${name} of ${folder} has no resolver. Are its area's resolvers listed in the server?`,
        );
      }
    }
  }
}

/** A GraphQL server for the `*.graphql` files of a folder. It answers at every path, and is built at its first request. */
export function graphqlServer(folder: string, areas: Area[]): Server {
  const makeSchema = ({ stateOf }: Records) =>
    schemaOf(
      folder,
      areas.map((area) => (typeof area === 'function' ? stateOf(area) : area)),
    );
  checks.push(() => requireResolvers(folder, makeSchema(makeRecords(''))));
  const build = (records: Records) =>
    createYoga<Context>({
      schema: makeSchema(records),
      context: ({ params }) => ({ operation: params.operationName ?? params.query ?? '' }),
      graphqlEndpoint: '*',
      plugins: [errorCodes],
      maskedErrors: { maskError },
      logging: false,
      // The listener sets the limit, for all servers.
      maxRequestBodySize: false,
      cors: false,
      graphiql: false,
      landingPage: false,
    });
  return (context) => context.stateOf(build).fetch(context.request, context);
}
