/** What an opened notice, or a message that needs no tap, has brought along. */
export interface OpenedNotice {
  data?: Record<string, unknown>;
}
