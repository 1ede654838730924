import type { CodegenConfig } from '@graphql-codegen/cli';

/** The folders whose documents go to another server than the gateway, each with that server's folder in `backend/`. */
const otherServers: Record<string, string> = {
  'src/HomeDeviceInventory/api': 'inventory',
  'src/contentSdk': 'content',
};

const types = {
  enumType: 'string-literal',
  namingConvention: 'keep',
  useTypeImports: true,
  skipTypename: true,
  defaultScalarType: 'unknown',
  scalars: { ID: 'string', DateTime: 'string', Long: 'number' },
  dedupeFragments: true,
};

const config: CodegenConfig = {
  silent: true,
  ignoreNoDocuments: true,
  generates: {
    'src/config/gatewayTypes.ts': {
      schema: 'backend/schema/*.graphql',
      documents: ['src/**/*.graphql.ts', ...Object.keys(otherServers).map((folder) => `!${folder}/**`)],
      plugins: ['typescript-operations', './scripts/documentTypes.cjs'],
      config: types,
    },
    'src/services/client/possibleTypes.ts': {
      schema: 'backend/schema/*.graphql',
      plugins: ['./scripts/possibleTypes.cjs'],
    },
    ...Object.fromEntries(
      Object.entries(otherServers).map(([folder, server]) => [
        `${folder}/generated.ts`,
        {
          schema: `backend/${server}/*.graphql`,
          documents: `${folder}/**/*.graphql.ts`,
          plugins: ['typescript-operations', './scripts/documentTypes.cjs'],
          // The content client tells items apart by the type names that it asks for itself.
          config: server === 'content' ? { ...types, skipTypename: false, nonOptionalTypename: true } : types,
        },
      ]),
    ),
  },
  pluckConfig: {
    globalGqlIdentifierName: 'graphql',
    modules: [{ name: './graphql', identifier: 'graphql' }],
  },
};
export default config;
