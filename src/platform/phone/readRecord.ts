/** Anybody can edit a browser's storage: what isn't a record in JSON counts as never written. */
export function readRecord<Value extends object>(text: string | null): Partial<Value> | undefined {
  try {
    const value: unknown = JSON.parse(text ?? 'null');
    return value && typeof value === 'object' && !Array.isArray(value) ? value : undefined;
  } catch {
    return undefined;
  }
}
