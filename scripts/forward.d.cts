/*
 * Types the CommonJS middleware factory of `forward.cjs` for TypeScript callers.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';

export function forwardToBackend(
  port: number,
): (request: IncomingMessage, response: ServerResponse, next: () => unknown) => void;
