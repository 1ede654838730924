/** For a query in the background, whose failure the user isn't told. */
export const logFailure =
  (prefix: string) =>
  (error: unknown): void =>
    console.error(
      prefix + JSON.stringify(error instanceof Error ? { ...error, message: error.message } : error),
    );
