import { controls as files } from '../files/simulated';
import { isDrawn } from '../phone/draw';
import { untilRestart } from '../phone/reset';
import { standIn } from '../phone/standIn';
import type { PickedFile, Pickers } from '.';
import { base64Of, chooseFile } from './fileInput';

/** A larger file would stall the page. It counts as unreadable. */
const largestRead = 30_000_000;

const state = untilRestart(() => ({ next: [] as PickedFile[] }));

async function pick(mediaTypes: string[], isCamera = false): Promise<PickedFile | null> {
  const prepared = state.next.shift();
  if (prepared || !isDrawn) return prepared ?? null;
  const file = await chooseFile(mediaTypes, isCamera);
  if (!file) return null;
  const base64 = file.size <= largestRead ? await base64Of(file) : undefined;
  return {
    uri: URL.createObjectURL(file),
    type: file.type || undefined,
    fileName: file.name,
    fileSize: file.size,
    base64,
  };
}

export const pickers: Pickers = standIn('pickers', {
  takePhoto: () => pick(['image/*'], true),
  pickPhoto: () => pick(['image/*']),
  async pickDocument(mediaTypes: string[]) {
    const picked = await pick(mediaTypes);
    if (!picked) return null;
    const { base64, ...document } = picked;
    if (base64 !== undefined) files.put(document.uri, base64, 'base64');
    return document;
  },
});

export const controls = {
  /** What the user chooses in the next picker. Without `base64` it can't be read. Unprepared, a test's user backs out. */
  willPick: (file: Partial<PickedFile>) =>
    void state.next.push({ uri: `content://picked/${file.fileName}`, ...file }),
};
