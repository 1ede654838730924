/** How long a page may be silent while it loads, in milliseconds. That raises no failure of its own. */
export const pageTimeLimit = 30_000;
