import { createServer } from 'node:net';

export const port = Number(process.env.PORT ?? 8081);
export const backendPort = Number(process.env.BACKEND_PORT ?? 4000);

/** Ends with a clear message when a port is taken. */
export async function needPorts(): Promise<void> {
  for (const [name, number] of [
    ['PORT', port],
    ['BACKEND_PORT', backendPort],
  ] as const) {
    await new Promise<void>((resolve, reject) => {
      const probe = createServer();
      probe.once('error', reject);
      probe.listen(number, '127.0.0.1', () => probe.close(() => resolve()));
    }).catch(() => {
      console.error(
        `Port ${number} is taken. Choose another one, for example: ${name}=${number + 10} npm start`,
      );
      process.exit(1);
    });
  }
}
