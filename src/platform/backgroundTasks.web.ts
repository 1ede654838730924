/** A browser runs no app without its screen. */
export function registerBackgroundTask(): void {}
