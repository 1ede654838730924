/** A device may lack either, and some models are named with their maker. */
export function makeAndModel({ make, model }: { make?: string | null; model?: string | null }): string {
  if (make && model && `${model} `.toLowerCase().startsWith(`${make} `.toLowerCase())) return model;
  return [make, model].filter(Boolean).join(' ');
}
