import type { CodegenConfig } from '@graphql-codegen/cli';

const config: CodegenConfig = {
  silent: true,
  generates: {
    'src/services/graphql/generated.ts': {
      schema: 'backend/schema/*.graphql',
      documents: 'src/**/*.graphql.ts',
      plugins: ['typescript-operations', './scripts/documentTypes.cjs'],
      config: {
        enumType: 'string-literal',
        namingConvention: 'keep',
        useTypeImports: true,
        skipTypename: true,
        defaultScalarType: 'unknown',
        scalars: { ID: 'string', DateTime: 'string', Long: 'number' },
        dedupeFragments: true,
      },
    },
  },
  pluckConfig: {
    globalGqlIdentifierName: 'graphql',
    modules: [{ name: './graphql', identifier: 'graphql' }],
  },
};
export default config;
