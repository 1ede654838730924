/** Runs in the page: scrolls a control into view, and finds a point of it that nothing covers. */
export function aimAt(control: HTMLElement): { x: number; y: number } | undefined {
  const shares = [0.5, 0.25, 0.75, 0.05, 0.95];
  const isHit = (x: number, y: number) => {
    const hit = document.elementFromPoint(x, y);
    const nearest = hit?.closest('button, a, input, textarea, [tabindex="0"]');
    // A control within this one would take the press.
    return control.contains(hit) && (nearest === control || !control.contains(nearest ?? null));
  };
  for (const block of ['nearest', 'center', 'end'] as const) {
    control.scrollIntoView({ block, inline: 'nearest', behavior: 'instant' });
    const { left, top, width, height } = control.getBoundingClientRect();
    const points = shares.flatMap((down) =>
      shares.map((across) => ({ x: width * across, y: height * down })),
    );
    const point = points.find(({ x, y }) => isHit(left + x, top + y));
    if (point) return point;
  }
}

/** Runs in the page: scrolls each list by a window's length, as lists draw their rows only when these come near. */
export function scrollOn(): boolean {
  const lists = [...document.querySelectorAll('#root div')].filter(
    (list) => list.scrollHeight > list.clientHeight && /auto|scroll/.test(getComputedStyle(list).overflowY),
  );
  const moved = lists.filter((list) => {
    const before = list.scrollTop;
    list.scrollTop += list.clientHeight;
    return list.scrollTop > before;
  });
  return moved.length > 0;
}
