/** Tests run in English. */
export const tags = ['en-US'];
