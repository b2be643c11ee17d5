import type { EnergyNow } from './energyNow';
import type { OuterNode } from './nodes';

export const NODE_SIZE = 80;
export const CENTRE_SIZE = 56;
const TITLE = 22;
const LINE = 50;

/** The distance between the centres of the inverter and a node. */
const REACH = CENTRE_SIZE / 2 + LINE + NODE_SIZE / 2;

export const MAP_WIDTH = 2 * REACH + NODE_SIZE;
export const MAP_HEIGHT = MAP_WIDTH + 2 * TITLE;

interface Place {
  /** The direction from the inverter. */
  dx: -1 | 0 | 1;
  dy: -1 | 0 | 1;
}

/** The nodes form a cross around the inverter, with the sun above and the home below. */
export const places: Readonly<Record<OuterNode, Place>> = {
  SOLAR_ENERGY: { dx: 0, dy: -1 },
  HOME: { dx: 0, dy: 1 },
  GRID: { dx: -1, dy: 0 },
  BATTERY: { dx: 1, dy: 0 },
};

/**
 * The style of a square at this distance from the centre. It uses a transform instead of `left` or `start`, as these
 * are mirrored for right-to-left languages, but the energy flow isn't.
 */
const squareAt = ({ dx, dy }: Place, distance: number, size: number) =>
  ({
    position: 'absolute',
    width: size,
    height: size,
    transform: [{ translateX: dx * distance }, { translateY: dy * distance }],
  }) as const;

export const nodeSquare = (node: OuterNode) => squareAt(places[node], REACH, NODE_SIZE);
/** The square between the inverter and a node, which contains their line. */
export const lineSquare = (node: OuterNode) => squareAt(places[node], (CENTRE_SIZE + LINE) / 2, LINE);

/** The power of each node. Positive means towards the inverter. */
export const inflowOf: Readonly<Record<OuterNode, (now: EnergyNow) => number | undefined>> = {
  SOLAR_ENERGY: ({ sun }) => sun,
  HOME: ({ home }) => home && -home,
  GRID: ({ grid }) => grid,
  BATTERY: ({ battery }) => battery && -battery,
};
