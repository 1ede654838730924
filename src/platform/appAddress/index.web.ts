export function showAppAddress(path: string): void {
  const { history, location } = globalThis.window ?? {};
  // What the entry holds belongs to the back button.
  if (history && location.pathname + location.search !== path) history.replaceState(history.state, '', path);
}
