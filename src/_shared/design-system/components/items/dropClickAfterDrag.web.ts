/** A pointer that has gone further than this has dragged. */
const SLOP = 12;

/** In a browser the release that ends a drag is a click too. This keeps it from whatever lies in the view. */
export function dropClickAfterDrag(view: unknown) {
  const node = view as HTMLElement | null;
  const listeners = new AbortController();
  const options = { capture: true, signal: listeners.signal };
  let [from, hasDragged] = [{ x: 0, y: 0 }, false];

  const begin = ({ clientX: x, clientY: y }: PointerEvent) => {
    from = { x, y };
    hasDragged = false;
  };
  const follow = ({ clientX, clientY, buttons }: PointerEvent) => {
    hasDragged ||= buttons > 0 && Math.hypot(clientX - from.x, clientY - from.y) > SLOP;
  };
  // A click by the keyboard or a screen reader has no count.
  const drop = (click: MouseEvent) => hasDragged && click.detail > 0 && click.stopPropagation();

  node?.addEventListener('pointerdown', begin, options);
  node?.addEventListener('pointermove', follow, options);
  node?.addEventListener('click', drop, options);
  return () => listeners.abort();
}
