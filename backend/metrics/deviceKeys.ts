import type { Records } from '../core/context.ts';

/** The key with which one device speaks to the older metrics service. */
export const apiKeyOfDevice = ({ tokens }: Records, deviceId: string) => tokens.seal(`device ${deviceId}`);

export const isApiKeyOfDevice = ({ tokens }: Records, deviceId: string, apiKey: string) =>
  tokens.isSealOf(`device ${deviceId}`, apiKey);
