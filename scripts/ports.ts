import { createServer } from 'node:net';

const usual = { PORT: 8081, BACKEND_PORT: 4000 };

/** The port that a variable names. Ends with a clear message when nothing can be served there. */
export async function needPort(name: keyof typeof usual): Promise<number> {
  const value = process.env[name] || usual[name];
  try {
    await new Promise<void>((resolve, reject) => {
      const probe = createServer().once('error', reject);
      probe.listen(Number(value), '127.0.0.1', () => probe.close(() => resolve()));
    });
  } catch (error) {
    const isTaken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
    console.error(
      `Port ${value} ${isTaken ? 'is taken' : 'can’t be used'}. Please set ${name} to another one.`,
    );
    process.exit(1);
  }
  return Number(value);
}

/** The app's and the servers' port. Both are tried at once, so that one number for both is taken the second time. */
export const needPorts = () => Promise.all([needPort('PORT'), needPort('BACKEND_PORT')]);
