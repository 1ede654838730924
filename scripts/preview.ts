// The production web build with the servers: `npm run preview` after `npm run build`.
import { existsSync } from 'node:fs';
import { needPorts } from './ports.ts';
import { answers, run } from './processes.ts';
import { serveBuild } from './serveBuild.ts';

if (!existsSync('dist/web/index.html')) {
  console.error('There is no build yet: run `npm run build` first.');
  process.exit(1);
}
const [port, backendPort] = await needPorts();
run('node', ['backend/server.ts'], { BACKEND_PORT: String(backendPort) });
await answers(`http://127.0.0.1:${backendPort}/health`);
await serveBuild('dist/web', port, backendPort);
console.log(`Ready: http://localhost:${port}`);
