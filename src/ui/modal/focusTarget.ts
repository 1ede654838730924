/** For the view that `useModalFocus` takes the focus to. Android's screen reader isn't told of plain views. */
export const focusTarget = { tabIndex: -1, importantForAccessibility: 'yes' } as const;
