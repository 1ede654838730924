// The servers and the app together, for development: `npm start`.
import { needPorts } from './ports.ts';
import { answers, run } from './processes.ts';

const [port, backendPort] = await needPorts();
const env = { PORT: String(port), BACKEND_PORT: String(backendPort) };
// Both servers must be started before the waiting below, which ends only with an answer or after
// two minutes.
run('node', ['--watch-path=backend', '--watch-preserve-output', 'backend/server.ts'], env);
run(
  'expo',
  ['start', '--web', '--localhost', '--port', String(port)],
  {
    ...env,
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_METRO_LAZY: '1',
    // Else it downloads developer tools of 115 MB.
    EXPO_UNSTABLE_HEADLESS: '1',
    BROWSER: 'none',
  },
  (line) =>
    /error|unable to resolve|warn/i.test(line) &&
    !/versions endpoint|offline-mode|DevTools|^ +at /.test(line),
);

const address = `http://localhost:${port}`;
console.log('Starting the servers and building the app …');
await answers(`http://127.0.0.1:${backendPort}/health`);
await answers(address);
const page = await (await fetch(address)).text();
/**
 * The page can answer although its bundle fails, so the script that it names is fetched too. Its
 * address stands in HTML, where `?a=1&b=2` is written `?a=1&amp;b=2`, hence the replacement below.
 * A page without such a script counts as built.
 */
const script = /<script src="([^"]+)"/.exec(page)?.[1];
const isBuilt = !script || (await fetch(new URL(script.replaceAll('&amp;', '&'), address))).ok;
console.log(`${isBuilt ? 'Ready' : 'Please mend the error above, then open'}: ${address}`);
