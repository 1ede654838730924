const webUrl = /^https?:\/\/([^\s/?#:@\\]+)(?::\d{1,5})?(?:[/?#]\S*)?$/i;
const hostLabel = /^(?!-)[\w\u00a1-\uffff-]+(?<!-)$/;

/** A full web address; host names may hold underscores. */
export function validateWebUrl(url: string): boolean {
  const labels = webUrl.exec(url)?.[1]?.split('.') ?? [];
  return labels.length >= 2 && labels.every((label) => hostLabel.test(label));
}
