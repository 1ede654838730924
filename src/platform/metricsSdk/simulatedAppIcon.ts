/** Only a browser can draw the icon of an app that isn't there. */
export function drawAppIcon(packageName: string): string {
  throw new Error(`${packageName} is not installed`);
}
