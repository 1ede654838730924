/** "#E37500" at 0.6 is "rgba(227, 117, 0, 0.6)". It takes the six-digit form only. */
export function hexToRGBA(color: string, alpha: number): string {
  const parts = [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));
  return `rgba(${parts.join(', ')}, ${alpha})`;
}
