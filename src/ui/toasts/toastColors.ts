/** Toasts look the same for every tenant. */
export const toastColors = { toast: '#303340', onToast: '#ffffff', shadow: '#000000' };
