/** The feature sets hand it to the app. */
export const contentApiKey = process.env.CONTENT_API_KEY ?? 'local-content';
