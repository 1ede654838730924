import type { HostPage } from '.';

// Tests get this file too, and their window has neither a parent nor events.
export const hostPage: HostPage = {
  isFramed: () => window.parent !== undefined && window.parent !== window,
  post: (message) => window.parent?.postMessage(message, '*'),
  listen(origin, listener) {
    window.addEventListener?.('message', (event) => {
      if (event.origin === origin) listener(event.data);
    });
  },
};
