/** For a text that the screen reader says elsewhere, such as the label above a field. */
export const unread = { accessible: false, importantForAccessibility: 'no' } as const;
