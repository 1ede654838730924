/** For a page to load, in milliseconds. A server that is silent raises no failure of its own. */
export const pageTimeLimit = 30_000;
