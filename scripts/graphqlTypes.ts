// Types of the app's GraphQL documents, checked against the schema of backend/. Says nothing unless it fails.
import { generate } from '@graphql-codegen/cli';
import config from '../codegen.ts';

try {
  await generate({ ...config, cwd: process.cwd() });
} catch (error) {
  const { errors = [error] } = error as { errors?: unknown[] };
  for (const each of errors) console.error(each instanceof Error ? each.message : each);
  process.exit(1);
}
