/** For a layer on its way out: a second tap on what has closed it must not reach what lies beneath. */
export const closing = { pointerEvents: 'box-only' } as const;
