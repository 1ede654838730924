import { format } from 'node:util';

type Pattern = string | RegExp;

let lines: string[] = [];
let expected: Pattern[] = [];
let allowed: Pattern[] = [];

/** React Native says this once a file; it has no successor yet for the bar over the iPhone's keyboard. */
const alwaysAllowed = ['InputAccessoryView is deprecated'];

const matches = (line: string, pattern: Pattern) =>
  typeof pattern === 'string' ? line.includes(pattern) : line.search(pattern) >= 0;

/** This test must write such an error or warning, once or more. */
export const expectConsole = (...patterns: Pattern[]): void => void expected.push(...patterns);

/** This test may write such an error or warning. */
export const allowConsole = (...patterns: Pattern[]): void => void allowed.push(...patterns);

export function watchConsole(): void {
  for (const level of ['error', 'warn'] as const) {
    console[level] = (...parts: unknown[]) => void lines.push(`console.${level}: ${format(...parts)}`);
  }
}

/** Throws what was written against expectation since the last check. */
export function checkConsole(): void {
  const known = [...expected, ...allowed, ...alwaysAllowed];
  const faults = [
    ...new Set(lines.filter((line) => !known.some((pattern) => matches(line, pattern)))),
    ...expected
      .filter((pattern) => !lines.some((line) => matches(line, pattern)))
      .map((pattern) => `Expected on the console, but never written: ${pattern}`),
  ];
  lines = [];
  expected = [];
  allowed = [];
  if (faults.length === 0) return;
  const error = new Error(faults.map((fault) => fault.split('\n').slice(0, 8).join('\n')).join('\n\n'));
  throw Object.assign(error, { stack: error.message });
}
