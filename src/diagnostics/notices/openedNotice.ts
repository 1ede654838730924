/** What an opened notice, or a message that needs no tap, has brought along. */
export interface OpenedNotice {
  /** Of a push message. */
  messageId?: string;
  data?: Record<string, unknown>;
}
