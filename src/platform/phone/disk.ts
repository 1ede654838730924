/** What the simulated phone keeps over a restart: texts by name, read at once. */
export interface Disk {
  read(name: string): string | null;
  write(name: string, text: string): void;
  remove(name: string): void;
  names(): string[];
  wipe(): void;
}

const texts = new Map<string, string>();

export const disk: Disk = {
  read: (name) => texts.get(name) ?? null,
  write: (name, text) => void texts.set(name, text),
  remove: (name) => void texts.delete(name),
  names: () => [...texts.keys()],
  wipe: () => texts.clear(),
};
