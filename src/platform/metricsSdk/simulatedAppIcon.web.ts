const size = 144;

/** A coloured tile with the app's initial, the same for each package: a PNG as Base64 text. */
export function drawAppIcon(packageName: string): string {
  const canvas = Object.assign(document.createElement('canvas'), { width: size, height: size });
  const context = canvas.getContext('2d');
  const initial = packageName.split('.').at(-1)?.charAt(0).toUpperCase();
  if (!context || !initial) throw new Error(`${packageName} is not installed`);
  const hue = [...packageName].reduce((sum, letter) => sum + letter.charCodeAt(0) * 7, 0) % 360;

  context.fillStyle = `hsl(${hue} 65% 45%)`;
  context.roundRect(0, 0, size, size, size / 4);
  context.fill();
  Object.assign(context, { fillStyle: '#fff', font: '600 84px system-ui', textAlign: 'center' });
  context.textBaseline = 'middle';
  context.fillText(initial, size / 2, size / 2 + 6);
  return canvas.toDataURL('image/png').split(',')[1] ?? '';
}
