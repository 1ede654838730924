/** A point on a circle; the angle is in degrees, clockwise from 12 o'clock. */
function polarToCartesian(centerX: number, centerY: number, radius: number, angle: number) {
  const radians = ((angle - 90) * Math.PI) / 180;
  return { x: centerX + radius * Math.cos(radians), y: centerY + radius * Math.sin(radians) };
}

/** The path of an arc, drawn from its end back to its start. */
export function describeArc(
  centerX: number,
  centerY: number,
  radius: number,
  startAngle: number,
  endAngle: number,
): string {
  const from = polarToCartesian(centerX, centerY, radius, endAngle);
  const to = polarToCartesian(centerX, centerY, radius, startAngle);
  const isLarge = endAngle - startAngle > 180;
  return ['M', from.x, from.y, 'A', radius, radius, 0, isLarge ? 1 : 0, 0, to.x, to.y].join(' ');
}
