/** Gives the code of a name, and the name of a code. */
export type TwoWay<Name extends string> = Readonly<Record<Name, number>> & {
  readonly [code: number]: Name | undefined;
};

/** A name without a code stays unset. */
export const twoWay = <Name extends string>(
  names: readonly Name[],
  codeOf: (name: Name) => number | undefined,
): TwoWay<Name> =>
  Object.fromEntries(
    names.flatMap((name) => {
      const code = codeOf(name);
      return code === undefined
        ? []
        : [
            [name, code],
            [code, name],
          ];
    }),
  );
