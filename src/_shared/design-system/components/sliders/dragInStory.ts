import { fireEvent, waitFor } from 'storybook/test';

type Place = readonly [x: number, y: number];

/** For stories: puts a finger beside the middle of an element and drags it through places, told from where it began. */
export async function dragInStory(element: Element, places: readonly Place[], begin: Place = [0, 0]) {
  // Whoever listens for gestures tells the browser what is left to it. Before that a drag would go unseen.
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
    // What follows the finger needs a frame to get there.
    await new Promise(requestAnimationFrame);
  }
  await fireEvent.pointerUp(element, at(places.at(-1) ?? [0, 0]));
}
