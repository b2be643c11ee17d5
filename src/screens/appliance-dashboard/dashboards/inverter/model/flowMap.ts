import type { EnergyNow } from './energyNow';
import type { OuterNode } from './nodes';

export const NODE_SIZE = 80;
export const CENTRE_SIZE = 56;
const TITLE = 22;
const LINE = 50;

/** From the middle of the inverter to that of a node. */
const REACH = CENTRE_SIZE / 2 + LINE + NODE_SIZE / 2;

export const MAP_WIDTH = 2 * REACH + NODE_SIZE;
export const MAP_HEIGHT = MAP_WIDTH + 2 * TITLE;

interface Place {
  /** Away from the inverter. */
  dx: -1 | 0 | 1;
  dy: -1 | 0 | 1;
}

/** A cross round the inverter: the sun stands above the home. */
export const places: Readonly<Record<OuterNode, Place>> = {
  SOLAR_ENERGY: { dx: 0, dy: -1 },
  HOME: { dx: 0, dy: 1 },
  GRID: { dx: -1, dy: 0 },
  BATTERY: { dx: 1, dy: 0 },
};

/**
 * A square that is so far from the middle. It's moved there from the middle and not placed by its edges: those change
 * sides where reading goes from right to left, and the flows don't.
 */
const squareAt = ({ dx, dy }: Place, distance: number, size: number) =>
  ({
    position: 'absolute',
    width: size,
    height: size,
    transform: [{ translateX: dx * distance }, { translateY: dy * distance }],
  }) as const;

export const nodeSquare = (node: OuterNode) => squareAt(places[node], REACH, NODE_SIZE);
/** A line crosses it from side to side. */
export const lineSquare = (node: OuterNode) => squareAt(places[node], (CENTRE_SIZE + LINE) / 2, LINE);

/** Power towards the inverter is positive. */
export const inflowOf: Readonly<Record<OuterNode, (now: EnergyNow) => number | undefined>> = {
  SOLAR_ENERGY: ({ sun }) => sun,
  HOME: ({ home }) => home && -home,
  GRID: ({ grid }) => grid,
  BATTERY: ({ battery }) => battery && -battery,
};
