/** A keyframe, relative to the position in which the part is drawn. */
export interface Pose {
  x: number;
  y: number;
  degrees: number;
  scaleX: number;
  scaleY: number;
  opacity: number;
}

/** One cycle of a repeated animation. Only whole layers are animated, which the GPU can do. */
export interface Motion {
  seconds: number;
  /** The keyframes, evenly distributed over the cycle. */
  poses: readonly Pose[];
  /** The point that stays in place while the part turns or grows. */
  origin: readonly [x: number, y: number];
  /** The phase shift, as a share of the cycle. */
  lead: number;
}

const STEPS = 16;
const asDrawn: Pose = { x: 0, y: 0, degrees: 0, scaleX: 1, scaleY: 1, opacity: 1 };

const motion = (seconds: number, poseAt: (share: number) => Partial<Pose>, x = 0, y = 0): Motion => ({
  seconds,
  poses: Array.from({ length: STEPS + 1 }, (_, step) => ({ ...asDrawn, ...poseAt(step / STEPS) })),
  origin: [x, y],
  lead: 0,
});

/** A sine: from 0 to 1, to -1 and back. */
const toAndFro = (share: number) => Math.sin(2 * Math.PI * share);
/** From 0 to 1 and back, eased at both ends. */
const swell = (share: number) => Math.sin(Math.PI * share) ** 2;
/** Like `swell`, but at 1 for most of the time. */
const passing = (share: number) => Math.min(1, 2.5 * swell(share));

export const turns = (x: number, y: number, seconds: number) => motion(seconds, (t) => ({ degrees: 360 * t }), x, y);

export const rocks = (x: number, y: number, degrees: number, seconds: number) =>
  motion(seconds, (t) => ({ degrees: degrees * toAndFro(t) }), x, y);

export const sways = (dx: number, dy: number, seconds: number) =>
  motion(seconds, (t) => ({ x: dx * toAndFro(t), y: dy * toAndFro(t) }));

/** Fades in, moves across the drawn position, and fades out. */
export const drifts = (dx: number, dy: number, seconds = 2.4) =>
  motion(seconds, (t) => ({ x: dx * (t - 0.5), y: dy * (t - 0.5), opacity: passing(t) }));

export const glows = (seconds = 3) => motion(seconds, (t) => ({ opacity: 1 - 0.65 * swell(t) }));

/** Grows around a point to its drawn size, and fades out. */
export const spreads = (x: number, y: number, seconds = 2.4) =>
  motion(seconds, (t) => ({ scaleX: 0.7 + 0.3 * t, scaleY: 0.7 + 0.3 * t, opacity: passing(t) }), x, y);

/** Grows from its bottom edge at `y` to its drawn height, and shrinks again. */
export const rises = (y: number, seconds = 6) => motion(seconds, (t) => ({ scaleY: 1 - 0.6 * swell(t) }), 0, y);

/** The same animation, half a cycle apart, so that two parts alternate. */
export const inTurn = (other: Motion): Motion => ({ ...other, lead: 0.5 });
