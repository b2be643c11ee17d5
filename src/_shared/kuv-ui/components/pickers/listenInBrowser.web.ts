import type { WheelListener } from './model/WheelListener';

/** After this time without a scroll event the wheel counts as stopped. */
const REST = 100;
/** How far a wheel continues after a fling with the mouse, in milliseconds at its last speed. */
const GLIDE = 180;

/**
 * On a turned phone a drawer is lower than its content. The middle row of its wheel tells what would be confirmed, and
 * what's above the wheel should stay in sight.
 */
function showInDrawer(wheel: HTMLElement, rowHeight: number) {
  let room = wheel.closest('[aria-modal]') && wheel.parentElement;
  while (room && getComputedStyle(room).overflowY !== 'auto') room = room.parentElement;
  if (!room) return;
  const [seen, whole] = [room.getBoundingClientRect(), wheel.getBoundingClientRect()];
  const distance = whole.top + whole.height / 2 - (seen.top + seen.height / 2);
  room.scrollTop += Math.max(0, distance - (seen.height - rowHeight) / 2);
}

/**
 * Adds what browsers lack: an event for the end of a scroll, dragging with the mouse, and ignoring wheels while the
 * page scrolls past.
 */
export function listenInBrowser(scroller: unknown, rowHeight: number, { onBegin, onEnd }: WheelListener) {
  const node = scroller as HTMLElement;
  const listeners = new AbortController();
  const { signal } = listeners;
  showInDrawer(node, rowHeight);

  let isHeld = false;
  let rest: ReturnType<typeof setTimeout> | undefined;
  const restSoon = () => {
    clearTimeout(rest);
    if (!isHeld) rest = setTimeout(() => onEnd(node.scrollTop), REST);
  };
  const hold = () => {
    isHeld = true;
    clearTimeout(rest);
    onBegin();
  };
  const release = () => {
    isHeld = false;
    restSoon();
  };
  node.addEventListener('scroll', restSoon, { signal });
  node.addEventListener('touchstart', hold, { signal, passive: true });
  node.addEventListener('touchend', release, { signal });
  node.addEventListener('touchcancel', release, { signal });
  const turn = () => {
    onBegin();
    restSoon();
  };
  node.addEventListener('wheel', turn, { signal, passive: true });

  let drag = { y: 0, time: 0, speed: 0 };
  const move = ({ clientY: y, timeStamp: time, pointerType }: PointerEvent) => {
    if (pointerType !== 'mouse') return;
    node.scrollTop += drag.y - y;
    drag = { y, time, speed: (drag.y - y) / Math.max(1, time - drag.time) };
  };
  const drop = ({ timeStamp }: PointerEvent) => {
    removeEventListener('pointermove', move);
    removeEventListener('pointerup', drop);
    const speed = timeStamp - drag.time < REST ? drag.speed : 0;
    const top = Math.round((node.scrollTop + speed * GLIDE) / rowHeight) * rowHeight;
    node.scroll({ top, behavior: 'smooth' });
    release();
  };
  node.addEventListener(
    'pointerdown',
    ({ pointerType, button, clientY, timeStamp }) => {
      if (pointerType !== 'mouse' || button !== 0) return;
      drag = { y: clientY, time: timeStamp, speed: 0 };
      hold();
      addEventListener('pointermove', move, { signal });
      addEventListener('pointerup', drop, { signal });
    },
    { signal },
  );

  // While the page itself scrolls, a wheel under the pointer must not turn.
  let passing: ReturnType<typeof setTimeout> | undefined;
  const letPass = ({ target }: Event) => {
    if (target === node || !(target as Node).contains(node)) return;
    node.style.pointerEvents = 'none';
    clearTimeout(passing);
    passing = setTimeout(() => (node.style.pointerEvents = ''), 2 * REST);
  };
  document.addEventListener('scroll', letPass, { signal, capture: true, passive: true });

  return () => {
    listeners.abort();
    clearTimeout(rest);
    clearTimeout(passing);
  };
}
