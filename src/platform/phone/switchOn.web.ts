import './doubleTaps.web';
import { facts } from './facts';

/** While the phone is offline no request leaves it; the app's own scripts are on the phone already. */
const isOwnScript = (address: string) => /\.bundle\b|\/_expo\//.test(address);
const reachable = window.fetch.bind(window);

window.fetch = async (input, init) => {
  const address = input instanceof Request ? input.url : String(input);
  if (facts.get().network === 'none' && !isOwnScript(address)) throw new TypeError('Network request failed');
  return reachable(input, init);
};

/** For whoever drives the phone from the console, and so that an alert can show when the server has gone. */
async function getReady(): Promise<void> {
  const { phone } = await import('./phone');
  Object.assign(window, { phone });
  await import('./drawn/dialog');
}

const afterTheStart = () => setTimeout(getReady, 500);
if (document.readyState === 'complete') afterTheStart();
else window.addEventListener('load', afterTheStart);
