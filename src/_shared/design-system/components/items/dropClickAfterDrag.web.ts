/** A pointer that has gone further sideways than this has dragged. */
const SLOP = 12;

/** In a browser the release that ends a drag is a click too. This keeps it from whatever lies in the view. */
export function dropClickAfterDrag(view: unknown) {
  const node = view as HTMLElement | null;
  const listeners = new AbortController();
  const options = { capture: true, signal: listeners.signal };
  let [from, hasDragged] = [0, false];

  const begin = ({ clientX }: PointerEvent) => {
    from = clientX;
    hasDragged = false;
  };
  const follow = ({ clientX, buttons }: PointerEvent) => {
    hasDragged ||= buttons > 0 && Math.abs(clientX - from) > SLOP;
  };
  // A click by the keyboard or a screen reader has no count.
  const drop = (click: MouseEvent) => hasDragged && click.detail > 0 && click.stopPropagation();

  node?.addEventListener('pointerdown', begin, options);
  node?.addEventListener('pointermove', follow, options);
  node?.addEventListener('click', drop, options);
  return () => listeners.abort();
}
