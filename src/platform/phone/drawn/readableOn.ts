/** Black or white, whichever stands out more on the colour. */
export function readableOn(color: string): string {
  const canvas = document.createElement('canvas').getContext('2d');
  if (!canvas) return '#000';
  canvas.fillStyle = color;
  canvas.fillRect(0, 0, 1, 1);
  const [red = 0, green = 0, blue = 0] = canvas.getImageData(0, 0, 1, 1).data;
  return red * 0.299 + green * 0.587 + blue * 0.114 > 150 ? '#000' : '#fff';
}
