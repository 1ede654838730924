const smallestTarget = 48;

export interface HitSlop {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/** What a control of this size lacks on each side to be easily hit. */
export function calculateHitSlop(height: number, width: number): HitSlop {
  const vertical = Math.max(smallestTarget - height, 0) / 2;
  const horizontal = Math.max(smallestTarget - width, 0) / 2;
  return { top: vertical, bottom: vertical, left: horizontal, right: horizontal };
}
