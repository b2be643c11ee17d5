import { fireEvent, waitFor } from 'storybook/test';

type Place = readonly [x: number, y: number];

/**
 * For stories: simulates a drag that starts near the middle of an element. The positions are relative to that start.
 */
export async function dragInStory(element: Element, places: readonly Place[], begin: Place = [0, 0]) {
  // The gesture handler sets `touch-action` when it's ready. A drag before that would be missed.
  await waitFor(() => {
    if (!element.closest('[style*="touch-action"]')) throw new Error('Nobody listens for gestures here.');
  });
  const { left, top, width, height } = element.getBoundingClientRect();
  const at = ([x, y]: Place) => ({
    pointerId: 1,
    pointerType: 'touch',
    button: 0,
    buttons: 1,
    clientX: left + width / 2 + begin[0] + x,
    clientY: top + height / 2 + begin[1] + y,
  });
  await fireEvent.pointerDown(element, at([0, 0]));
  for (const place of places) {
    await fireEvent.pointerMove(element, at(place));
    // The animation needs one frame to reach the position.
    await new Promise(requestAnimationFrame);
  }
  await fireEvent.pointerUp(element, at(places.at(-1) ?? [0, 0]));
}
