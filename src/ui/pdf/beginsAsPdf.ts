/** Whether the text is a PDF document in Base64. Its mark stands somewhere in the first kilobyte. */
export function beginsAsPdf(content: string): boolean {
  const start = content.slice(0, 1600).replace(/\s/g, '').slice(0, 1368);
  try {
    return atob(start).includes('%PDF-');
  } catch {
    return false;
  }
}
