import { type Cache, InMemoryCache, type NormalizedCacheObject, type Reference } from '@apollo/client';
import { storageKeys } from '@/config/storageKeys';
import { ignore } from '../helpers/ignore';
import { isRecord, isRecordOf } from '../helpers/json';
import { makeQueue } from '../helpers/queue';
import { getJson } from '../storage/storedJson';
import { storeValue } from '../storage/storedValues';
import possibleTypes from './possibleTypes';
import { typePolicies } from './typePolicies';

const WRITE_DELAY = 1000;
/** Some phones can't read a longer text back. */
const LONGEST_TEXT = 1024 * 1024;

/** The gateway's answers, kept over a restart in plain storage. */
export class PersistedCache extends InMemoryCache {
  private timer: ReturnType<typeof setTimeout> | undefined;
  private readonly inTurn = makeQueue();

  constructor() {
    super({ possibleTypes, typePolicies });
  }

  /** Takes over what the last run kept. What can't be read is dropped: the gateway has it all. */
  async restoreStored(): Promise<void> {
    const snapshot = await getJson(storageKeys.gatewayCache, isRecordOf(isRecord), null).catch(ignore);
    if (snapshot) this.restore(snapshot as NormalizedCacheObject);
    else await this.store(null);
  }

  override write(options: Cache.WriteOptions): Reference | undefined {
    this.storeSoon();
    return super.write(options);
  }

  override modify<Entity extends Record<string, unknown>>(options: Cache.ModifyOptions<Entity>): boolean {
    this.storeSoon();
    return super.modify(options);
  }

  override evict(options: Cache.EvictOptions): boolean {
    this.storeSoon();
    return super.evict(options);
  }

  override async reset(options?: Cache.ResetOptions): Promise<void> {
    await super.reset(options);
    clearTimeout(this.timer);
    await this.store(null);
  }

  private storeSoon(): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      // Otherwise it would keep what an earlier install or user had.
      this.gc();
      const text = JSON.stringify(this.extract());
      void this.store(text.length > LONGEST_TEXT ? null : text);
    }, WRITE_DELAY);
  }

  /** One after the other, so that an earlier text never replaces a later one. The app runs on without storage. */
  private store(text: string | null): Promise<void> {
    return this.inTurn(() => storeValue(storageKeys.gatewayCache, text)).catch(ignore);
  }
}
