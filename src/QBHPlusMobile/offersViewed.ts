/** The titles of the offers that were reported: each once while the app runs, and anew for the next user. */
export const offersViewed = new Set<string>();
