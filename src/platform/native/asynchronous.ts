// biome-ignore lint/suspicious/noExplicitAny: methods of every kind
export type Methods = Record<string, (...input: any[]) => unknown>;

export type Asynchronous<Module extends Methods> = {
  [Name in keyof Module]: (...input: Parameters<Module[Name]>) => Promise<Awaited<ReturnType<Module[Name]>>>;
};

/** Lets plain functions answer as a native module does: with a promise, which rejects where they throw. */
export const asynchronous = <Module extends Methods>(methods: Module): Asynchronous<Module> =>
  Object.fromEntries(
    Object.entries(methods).map(([name, method]) => [name, async (...input: unknown[]) => method(...input)]),
  ) as unknown as Asynchronous<Module>;
