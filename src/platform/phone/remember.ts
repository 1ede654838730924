import { disk } from './disk';
import { readRecord } from './readRecord';
import { type Signal, signal } from './signal';

export interface Remembered<Value extends object> {
  get(): Value;
  change(part: Partial<Value>): void;
  onChange: Signal<Value>['listen'];
  /** The next look reads the disk again. */
  forget(): void;
}

const all = new Set<Remembered<never>>();

/** What equals the initial state isn't written down, so that a later version of the app may change it. */
const differences = <Value extends object>(value: Value, initial: Value): Partial<Value> =>
  Object.fromEntries(
    Object.entries(value).filter(
      ([name, part]) => JSON.stringify(part) !== JSON.stringify(initial[name as keyof Value]),
    ),
  ) as Partial<Value>;

/** One part of the phone's state, kept over a restart. Each facility has its own. */
export function remember<Value extends object>(name: string, initial: () => Value): Remembered<Value> {
  const nameOnDisk = `phone.${name}`;
  const changed = signal<Value>();
  let value: Value | undefined;
  const keep = (next: Value): Value => {
    disk.write(nameOnDisk, JSON.stringify(differences(next, initial())));
    value = next;
    return next;
  };
  // What a new phone makes up, such as its id, is kept from the first look on.
  const read = () => {
    const stored = readRecord<Value>(disk.read(nameOnDisk));
    return stored ? { ...initial(), ...stored } : keep(initial());
  };
  const remembered: Remembered<Value> = {
    get: () => {
      value ??= read();
      return value;
    },
    change: (part) => changed.emit(keep({ ...remembered.get(), ...part })),
    onChange: changed.listen,
    forget: () => {
      value = undefined;
    },
  };
  all.add(remembered as unknown as Remembered<never>);
  return remembered;
}

export function forgetAll(): void {
  disk.wipe();
  for (const remembered of all) remembered.forget();
}
