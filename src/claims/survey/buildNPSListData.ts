export interface NPSListItem {
  rating: number;
  label?: string;
}

export interface NPSLabel {
  /** The rating that it names. */
  index: number;
  label: string;
}

/** The ratings of a scale, rising. */
export function buildNPSListData(low: number, high: number, labels: readonly NPSLabel[]): NPSListItem[] {
  if (high <= low) return [];
  return Array.from({ length: high - low + 1 }, (_, step) => ({
    rating: low + step,
    label: labels.find(({ index }) => index === low + step)?.label,
  }));
}
