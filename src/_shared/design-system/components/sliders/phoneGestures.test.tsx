/*
 * Runs the two drag hooks against a small model of a manual gesture instead of the real library.
 * The mock stores the handlers that a hook registers, touch() calls them, and the state manager's
 * calls come back through enter(). The tests then compare the recorded states and the callbacks.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import type { ManualGestureConfig } from 'react-native-gesture-handler';
import { beforeEach, expect, test, vi } from 'vitest';
import { useRowDrag } from '../items/useRowDrag';
import { useVerticalDrag } from './useVerticalDrag';

type Handler = (event: object) => void;

/**
 * The only gesture, as phones run it: it begins after the app has heard of the touch, can't be active before that, and
 * stays so until the app ends it. Browsers cancel the touch then.
 */
const gesture = vi.hoisted(() => ({
  states: [] as string[],
  handlers: {} as Record<string, Handler>,
  enter(state: string, from: readonly string[]) {
    // A change that isn't possible from the latest state is ignored without an error, so a hook
    // that activates too early shows up as a missing 'active'.
    if (!from.includes(gesture.states.at(-1) ?? '')) return;
    gesture.states.push(state);
    // Reaching an end state cancels the touch at once. A hook must forget its touch before it
    // deactivates, or this would report a second, interrupted end.
    if (state !== 'active') gesture.touch('Cancel', 0);
  },
  touch(type: 'Down' | 'Move' | 'Up' | 'Cancel', y: number) {
    const finger = { id: 0, x: 0, y };
    gesture.handlers[`onTouches${type}`]?.({ handlerTag: 1, numberOfTouches: 1, changedTouches: [finger] });
    // The state follows the handler call, so activating inside onTouchesDown has no effect here.
    if (type === 'Down') gesture.states.push('began');
  },
}));
vi.mock('react-native-gesture-handler', () => ({
  GestureStateManager: {
    activate: () => gesture.enter('active', ['began']),
    deactivate: () => gesture.enter('ended', ['began', 'active']),
    fail: () => gesture.enter('failed', ['began', 'active']),
  },
  useManualGesture: (config: ManualGestureConfig) => (gesture.handlers = config as never),
  useTapGesture: () => ({}),
  useCompetingGestures: () => ({}),
}));

/**
 * Renders once to static markup, which runs no effects, and returns what the hook gave in that
 * render.
 */
function draw<Drag>(useDrag: () => Drag) {
  const drags: Drag[] = [];
  function Page() {
    drags.push(useDrag());
    return null;
  }
  renderToStaticMarkup(<Page />);
  return drags[0]!;
}

beforeEach(() => void (gesture.states = []));

test('the handle of a tall slider takes the finger from the page as soon as it moves, and gives it back', async () => {
  const onEnd = vi.fn<(value: number, isInterrupted: boolean) => void>();
  const scale = { min: 0, max: 10, step: 1 };
  const slider = { scale, value: 10, height: 120, handle: { height: 4, gap: 8 } };
  draw(() => useVerticalDrag({ ...slider, onBegin() {}, onMove() {}, onEnd }));
  gesture.touch('Down', 10);
  gesture.touch('Move', 12);
  expect(gesture.states).toEqual(['began', 'active']);
  gesture.touch('Move', 60);
  gesture.touch('Up', 60);
  expect(gesture.states).toEqual(['began', 'active', 'ended']);
  // The handle takes 4 + 2 * 8 = 20, which leaves a travel of 100. Moving from 10 to 60 puts the
  // top edge at 50, and 10 - 50 / 100 * 10 = 5.
  await vi.waitFor(() => expect(onEnd.mock.calls).toEqual([[5, false]]));
});

test('a row that is moved takes the finger from the list, and gives it back; its order is stored once', async () => {
  const onDrop = vi.fn<(order: readonly string[]) => void>();
  const drag = draw(() => useRowDrag(['a', 'b'], 0, onDrop));
  drag.heights.set({ a: 50, b: 50 });
  gesture.touch('Down', 10);
  drag.pickUp('a');
  for (const y of [20, 80]) gesture.touch('Move', y);
  gesture.touch('Up', 80);
  expect(gesture.states).toEqual(['began', 'active', 'ended']);
  // It's still on the way to its new place.
  expect(drag.held.get().key).toBe('a');
  await vi.waitFor(() => expect(onDrop.mock.calls).toEqual([[['b', 'a']]]));

  gesture.touch('Down', 10);
  gesture.touch('Up', 10);
  // The first drag left three states. This touch picks up no row, so it has to fail instead of
  // end.
  expect(gesture.states.slice(3)).toEqual(['began', 'failed']);
});
