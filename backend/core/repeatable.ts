import type { Context, Resolvers } from './context.ts';

type Resolver = Resolvers[string][string];

const grace = 10_000;
const makeAnswers = () => new Map<string, unknown>();

/**
 * For what can be done only once. A phone that has lost the answer sends its request again, not knowing whether it was
 * done: for some seconds it is told the same.
 */
export const repeatable =
  (resolve: Resolver): Resolver =>
  (parent, args, context: Context) => {
    const answers = context.stateOf(makeAnswers);
    const request = JSON.stringify([context.operation, context.authorization, args]);
    if (answers.has(request)) return answers.get(request);
    const answer = resolve(parent, args, context);
    // What was refused can be tried again.
    if ((answer as { success?: boolean } | null)?.success === false) return answer;
    answers.set(request, answer);
    setTimeout(() => answers.delete(request), grace).unref();
    return answer;
  };
