/** The web page that shows the app in a frame. A phone has none. */
export interface HostPage {
  isFramed(): boolean;
  /** Reaches a page of any origin, so it must tell nothing private. */
  post(message: object): void;
  /** Hears the messages of that origin alone, for as long as the app runs. */
  listen(origin: string, listener: (data: unknown) => void): void;
}

export const hostPage: HostPage = { isFramed: () => false, post: () => undefined, listen: () => undefined };
