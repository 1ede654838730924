interface Received {
  /** Events of the product-analytics service. */
  analytics: { name: string; distinctId: string; properties: Record<string, unknown> }[];
  chat: { name: string; metadata: Record<string, unknown> }[];
  crashes: { message: string; keys: Record<string, string>; log: string[]; error: Error }[];
  /** What the screen reader was asked to say. */
  announcements: string[];
  /** The elements that the screen reader was led to. */
  focused: unknown[];
  /** Addresses that were handed to the phone to open. */
  opened: string[];
  shared: { title?: string; message?: string; url?: string }[];
}

const nothing = (): Received => ({
  analytics: [],
  chat: [],
  crashes: [],
  announcements: [],
  focused: [],
  opened: [],
  shared: [],
});

/** What the outside world got from the app since it started. */
export const received: Received = nothing();

export function forgetReceived(): void {
  Object.assign(received, nothing());
}
