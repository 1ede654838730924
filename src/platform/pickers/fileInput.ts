/** The browser's own dialog for one file; null when it is closed without one. */
export function chooseFile(mediaTypes: string[], isCamera: boolean): Promise<File | null> {
  const input = Object.assign(document.createElement('input'), {
    type: 'file',
    accept: mediaTypes.join(),
    hidden: true,
  });
  if (isCamera) input.setAttribute('capture', 'environment');
  return new Promise((resolve) => {
    const end = () => {
      resolve(input.files?.[0] ?? null);
      input.remove();
    };
    input.addEventListener('change', end);
    input.addEventListener('cancel', end);
    // Safari tells nothing of an input that isn't in the page.
    document.body.append(input);
    input.click();
  });
}

/** Nothing where the file can't be read. */
export function base64Of(file: File): Promise<string | undefined> {
  return new Promise((resolve) => {
    const reader = new FileReader();
    reader.onloadend = () => resolve((reader.result as string | null)?.split(';base64,')[1]);
    reader.readAsDataURL(file);
  });
}
