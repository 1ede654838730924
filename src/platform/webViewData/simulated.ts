import { isDrawn } from '../phone/draw';
import { untilRestart } from '../phone/reset';
import { standIn } from '../phone/standIn';
import type { WebViewData } from '.';

const cleared = untilRestart(() => ({ times: 0 }));

/**
 * A browser keeps the pages' cookies out of a script's reach, so their server takes them back. On a phone this needs no
 * network: the request goes past `fetch`, which fails while the simulated phone is offline.
 */
const dropCookies = () =>
  new Promise<void>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.onloadend = () =>
      request.status === 204 ? resolve() : reject(new Error('The pages have kept their cookies'));
    request.open('POST', '/backend/pages/end-sessions');
    request.send();
  });

export const webViewData: WebViewData = standIn('webViewData', {
  async clear() {
    if (isDrawn) await dropCookies();
    cleared.times += 1;
  },
});

export const controls = { timesCleared: () => cleared.times };
