interface StorageProvider {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
}

/** Texts by key, in whatever store the host hands over. Until it does, all are empty and nothing is kept. */
export class AsyncStorageWrapper implements StorageProvider {
  private provider: StorageProvider = { getItem: async () => '', setItem: async () => undefined };

  register(provider: StorageProvider): void {
    this.provider = provider;
  }

  getItem(key: string) {
    return this.provider.getItem(key);
  }

  setItem(key: string, value: string) {
    return this.provider.setItem(key, value);
  }
}

export const asyncStorage = new AsyncStorageWrapper();

/** The store itself. The app's own hook of this name follows the text of one key. */
export const useAsyncStorage = (): AsyncStorageWrapper => asyncStorage;
