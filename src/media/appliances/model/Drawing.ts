import type { Motion } from './motions.ts';

/** Every drawing lies on a square of this side. What stands on the floor ends near 110. */
export const CANVAS = 120;

export type ApplianceState = 'idle' | 'working' | 'offline' | 'faulty';

/** What sets an appliance apart from others of its type, for the moment or for good. */
export type DrawingVariant =
  | 'heating'
  | 'cooling'
  | 'oneDoor'
  | 'freezer'
  /** Of an air fryer. */
  | 'twoBaskets'
  | 'window'
  /** Of a robot. */
  | 'docked'
  | 'homeward'
  | 'paused'
  | 'stuck'
  | 'calling';

/** Which drawing is shown, and how. */
export interface Portrait {
  /** Types that the app doesn't know share one drawing. */
  type: string | undefined;
  state?: ApplianceState;
  variant?: DrawingVariant;
}

/** A path as SVG takes it. */
export interface Path {
  d: string;
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  opacity?: number;
  transform?: string;
}

export interface Shape extends Path {
  /** The states in which it's seen; all if not given. */
  states?: readonly ApplianceState[];
  /** What it does while the appliance works. */
  motion?: Motion;
}

/** Shapes from the back to the front, grouped in any way that reads well. */
export type Drawing = Shape | readonly Drawing[];

export const shapesOf = (drawing: Drawing): Shape[] => ('d' in drawing ? [drawing] : drawing.flatMap(shapesOf));
