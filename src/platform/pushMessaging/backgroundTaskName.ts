/** The task to which Android hands a message while the app isn't in front. */
export const backgroundMessageTaskName = 'RNFirebaseBackgroundMessage';
