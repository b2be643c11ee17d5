import { shapesOf, type ApplianceState, type Drawing, type Shape } from './Drawing.ts';
import type { Motion } from './motions.ts';
import { ink } from './palette.ts';

/** An area without an outline. */
export const flat = (fill: string, ...paths: string[]): Shape => ({ d: paths.join(''), fill });

export const stroke = (color: string, strokeWidth: number, ...paths: string[]): Shape => ({
  d: paths.join(''),
  stroke: color,
  strokeWidth,
});

export const line = (...paths: string[]) => stroke(ink, 2, ...paths);
export const fineLine = (...paths: string[]) => stroke(ink, 1.4, ...paths);

/** An outlined area: a main part of an appliance. */
export const solid = (fill: string, ...paths: string[]): Shape => ({ ...line(...paths), fill });
/** An outlined area: a small thing on it or in it. */
export const detail = (fill: string, ...paths: string[]): Shape => ({ ...fineLine(...paths), fill });

/** An outlined line: a handle, a pipe. */
export const tube = (color: string, width: number, ...paths: string[]) => [
  stroke(ink, width + 3.6, ...paths),
  stroke(color, width, ...paths),
];

const each = (parts: Drawing, change: Partial<Shape>) => shapesOf(parts).map((shape) => ({ ...shape, ...change }));

export const faint = (opacity: number, ...parts: Drawing[]) => each(parts, { opacity });
export const moving = (motion: Motion, ...parts: Drawing[]) => each(parts, { motion });
export const when = (states: readonly ApplianceState[], ...parts: Drawing[]) => each(parts, { states });
export const atWork = (...parts: Drawing[]) => when(['working'], parts);

interface Place {
  x: number;
  y: number;
  scale?: number;
  /** The rotation. Only for parts without an animation. */
  degrees?: number;
}

/** Moves a part that is drawn around 0, 0 to its place. Line widths are scaled less than the part itself. */
export function placed({ x, y, scale = 1, degrees = 0 }: Place, ...parts: Drawing[]): Shape[] {
  const shapes = shapesOf(parts);
  const carried = (motion: Motion): Motion => ({
    ...motion,
    origin: [x + motion.origin[0] * scale, y + motion.origin[1] * scale],
    poses: motion.poses.map((pose) => ({ ...pose, x: pose.x * scale, y: pose.y * scale })),
  });
  // Shapes that shared an animation have to share the converted one too, since layers are grouped by it.
  const motions = new Map([...new Set(shapes.map(({ motion }) => motion))].map((own) => [own, own && carried(own)]));
  return shapes.map((shape) => ({
    ...shape,
    transform: `translate(${x} ${y}) rotate(${degrees}) scale(${scale}) ${shape.transform ?? ''}`.trim(),
    strokeWidth: shape.strokeWidth && shape.strokeWidth / Math.sqrt(scale),
    motion: motions.get(shape.motion),
  }));
}
