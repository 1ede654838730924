/*
 * Finds the drawing that belongs to a service key and renders it with the size and style it was
 * given.
 */
import * as drawn from './serviceDrawings';

/**
 * The keys must match the services' keys exactly. A service missing here still works but shows no
 * icon.
 */
const drawings = new Map<string, drawn.ServiceDrawing>([
  ['antivirus', drawn.AntiVirus],
  ['antivirus-desktop2x', drawn.AntiVirus2],
  ['antivirus-desktop5x', drawn.AntiVirus5],
  ['backup', drawn.CloudBackup],
  ['backup5', drawn.CloudBackup5],
  ['backup50', drawn.CloudBackup50],
  ['battery', drawn.Battery],
  ['more', drawn.More],
  ['yvk', drawn.YVK],
  ['screen-damage', drawn.ScreenDamage],
  ['screen-protector', drawn.ScreenProtector],
  ['vpn2x', drawn.VPN2],
  ['vpn5x', drawn.VPN5],
]);

/** Nothing for a key without a drawing. */
export function ServiceIcon({ serviceType, ...look }: drawn.DrawingProps & { serviceType: string }) {
  // Capitalised because JSX takes a lower-case name for a built-in element.
  const Drawing = drawings.get(serviceType);
  return Drawing ? <Drawing {...look} /> : null;
}
