/** A pointer that has moved further than this was dragging. */
const SLOP = 12;

/**
 * In a browser, releasing the pointer after a drag also fires a click. This stops that event before it reaches the
 * elements inside the view.
 */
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
  // `detail` is 0 for a click by keyboard or screen reader.
  const drop = (click: MouseEvent) => hasDragged && click.detail > 0 && click.stopPropagation();

  node?.addEventListener('pointerdown', begin, options);
  node?.addEventListener('pointermove', follow, options);
  node?.addEventListener('click', drop, options);
  return () => listeners.abort();
}
