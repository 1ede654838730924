import { type ChildProcess, spawn } from 'node:child_process';

const children: ChildProcess[] = [];

/** Starts a program that ends together with this one. Its output is shown only when `visible` says so. */
export function run(
  command: string,
  args: string[],
  env: Record<string, string>,
  visible: (line: string) => boolean = () => true,
): ChildProcess {
  const child = spawn(command, args, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  children.push(child);
  for (const stream of [child.stdout, child.stderr]) {
    stream?.setEncoding('utf8');
    stream?.on('data', (text: string) => {
      const lines = text.split('\n').filter((line) => line.trim() && visible(line));
      if (lines.length > 0) console.error(lines.join('\n'));
    });
  }
  child.on('exit', (code) => {
    if (code) console.error(`${command} ${args.join(' ')} ended with code ${code}.`);
    stopAll(code ?? 0);
  });
  return child;
}

export function stopAll(code = 0): void {
  for (const child of children.splice(0)) child.kill();
  process.exitCode ||= code;
  setTimeout(() => process.exit(), 200).unref();
}

// Also after an error that nothing caught.
process.on('exit', (code) => stopAll(code));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => stopAll());

/** Waits until an address answers, for at most two minutes. */
export async function answers(address: string): Promise<void> {
  const end = Date.now() + 120_000;
  for (;;) {
    try {
      const response = await fetch(address);
      await response.arrayBuffer();
      if (response.ok) return;
    } catch {
      // Not listening yet.
    }
    if (Date.now() > end) throw new Error(`${address} didn't answer within two minutes.`);
    await new Promise((resolve) => setTimeout(resolve, 150));
  }
}
