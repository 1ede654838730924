/** Drops a failure on purpose (`.catch(ignore)`), or stands where a callback has nothing to do. */
export const ignore = (): undefined => undefined;
