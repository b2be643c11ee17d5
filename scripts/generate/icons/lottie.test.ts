/*
 * Checks that arcs stay round when `lottieOf` turns them into cubic curves. Each path draws a
 * circle of radius 8 around (10, 10), and both the corners and the middle of each curve must keep
 * that distance.
 */
import { expect, test } from 'vitest';
import { lottieOf } from './lottie.mjs';

type Point = [number, number];

/** The vertices of a path with their tangents, in the format of the animation. */
function cornersOf(path: string) {
  const { layers } = lottieOf({ size: [24, 24], parts: [{ paths: [path], color: '#0A4A68' }] });
  const { ks } = layers[0]!.shapes[0]!.it[0] as unknown as { ks: { k: Record<'v' | 'i' | 'o', Point[]> } };
  return ks.k.v.map((point, index) => ({ point, before: ks.k.i[index]!, after: ks.k.o[index]! }));
}

const distance = ([x, y]: Point) => Math.hypot(x - 10, y - 10);

test.each([
  ['two large halves', 'M2 10a8 8 0 1 0 16 0a8 8 0 1 0-16 0z'],
  ['a long and a short arc', 'M10 2A8 8 0 1 1 2 10A8 8 0 0 1 10 2z'],
  ['a radius too short for its ends', 'M2 10a1 1 0 0 1 16 0a1 1 0 0 1-16 0z'],
])('a circle of %s stays round', (_, circle) => {
  const corners = cornersOf(circle);
  corners.slice(1).forEach((to, index) => {
    const from = corners[index]!;
    // A cubic curve's middle is (P0 + 3 P1 + 3 P2 + P3) / 8. The handles are relative to their
    // points, so each point counts 1 + 3 = 4 times.
    const middle = (axis: 0 | 1) =>
      (4 * from.point[axis] + 4 * to.point[axis] + 3 * from.after[axis] + 3 * to.before[axis]) / 8;
    expect(distance(to.point)).toBeCloseTo(8, 2);
    expect(distance([middle(0), middle(1)])).toBeCloseTo(8, 1);
  });
});
