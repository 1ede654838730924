let decide: () => Promise<void>;

/** Only the app knows all navigators. */
export function provideDecision(decision: () => Promise<void>): void {
  decide = decision;
}

/**
 * Leads on from a flow that has ended. Its last screen stays until the next one is known, so keep it busy for as long.
 * Never fails.
 */
export const showNextScreen = (): Promise<void> => decide();
