// Any app and any page can send a link, so none is believed about what a scan has found.

let ofLastNotice: string | undefined;

export function decoded(value: string): string | undefined {
  try {
    return decodeURIComponent(value);
  } catch {
    return undefined;
  }
}

/** The type of a notice, which can't hold a scan result. */
export const isNoticeType = (value: string): boolean => /^[\w.-]+$/.test(value);

/** The result of a Wi-Fi scan passes only as the listener of the notices has just written it, and once. */
export const wifiNoticeResult = {
  expect(value: string): void {
    ofLastNotice = value;
  },
  isExpected: (value: string): boolean => value === ofLastNotice,
  forget(): void {
    ofLastNotice = undefined;
  },
};
