import type { Motion } from './motions.ts';

/** The width and height of the canvas of every drawing. Appliances that stand on the floor end near y = 110. */
export const CANVAS = 120;

export type ApplianceState = 'idle' | 'working' | 'offline' | 'faulty';

/** Variants of a type's drawing, for a model or for a state. */
export type DrawingVariant =
  | 'heating'
  | 'cooling'
  /** Of an air conditioner that doesn't hang on the wall. */
  | `${'cooling' | 'heating'}${'Cassette' | 'Duct' | 'Console' | 'Tower'}`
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
  /** All unknown types share one drawing. */
  type: string | undefined;
  state?: ApplianceState;
  variant?: DrawingVariant;
}

/** An SVG path. */
export interface Path {
  d: string;
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  opacity?: number;
  transform?: string;
}

export interface Shape extends Path {
  /** The states in which it's visible; undefined for all. */
  states?: readonly ApplianceState[];
  /** The animation while the appliance is working. */
  motion?: Motion;
}

/** Shapes from back to front. They can be nested to make the code readable. */
export type Drawing = Shape | readonly Drawing[];

export const shapesOf = (drawing: Drawing): Shape[] => ('d' in drawing ? [drawing] : drawing.flatMap(shapesOf));
