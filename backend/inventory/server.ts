/*
 * Answers for the inventory in two ways: the path `graphql` goes to the resolvers and any other
 * path to the REST routes. Both ask the context for state with the same `makeInventories`, so they
 * work on the same kind of store, and each route calls `requireOwner` before it answers.
 */
import type { Server } from '../core/context.ts';
import { graphqlServer } from '../core/graphqlServer.ts';
import { restServer } from '../core/restServer.ts';
import { categories } from './categories.ts';
import { makeInventories } from './inventories.ts';
import { requireOwner } from './owner.ts';
import { resolvers } from './resolvers.ts';

const valueOfDevice = 200;

const graphql = graphqlServer('backend/inventory', [resolvers]);

const rest = restServer({
  'GET /categories'(context) {
    requireOwner(context);
    return categories;
  },
  'GET /contracts/:number/deviceSummary'(context, number) {
    // A contract for which this account has no inventory counts as zero devices and is not
    // refused. Four devices give a value of 4 × 200 = 800.
    const inventories = context.stateOf(makeInventories).ofOwner(requireOwner(context));
    const deviceCount =
      inventories.find((each) => each.policyCertificateNumber === number)?.devices.length ?? 0;
    return { deviceCount, deviceValue: deviceCount * valueOfDevice };
  },
});

export const inventory: Server = (context) => (context.path === 'graphql' ? graphql(context) : rest(context));
