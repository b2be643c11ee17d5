import { fireEvent } from 'storybook/test';

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** For stories: drags a wheel with the mouse by so many points, upwards for a negative number. */
export async function turnWheel(wheel: Element, distance: number) {
  const { left, top, width, height } = wheel.getBoundingClientRect();
  const scroller = [...wheel.children].find(({ scrollHeight, clientHeight }) => scrollHeight > clientHeight)!;
  const at = (moved: number) => ({
    pointerType: 'mouse',
    button: 0,
    clientX: left + width / 2,
    clientY: top + height / 2 + moved,
  });
  await fireEvent.pointerDown(scroller, at(0));
  for (let step = 1; step <= 4; step++) await fireEvent.pointerMove(scroller, at((distance * step) / 4));
  // A pause before the release, so that the distance counts and not the speed.
  await pause(120);
  await fireEvent.pointerUp(scroller, at(distance));
}

/**
 * For stories: waits until all wheels have stopped. Before that their texts are partly transparent, which fails the
 * contrast check.
 */
export async function wheelsAtRest(canvasElement: Element) {
  const places = () =>
    [...canvasElement.querySelectorAll('[role=slider] > *')].map(({ scrollTop }) => scrollTop).join();
  for (let before = ''; before !== places(); await pause(150)) before = places();
}
