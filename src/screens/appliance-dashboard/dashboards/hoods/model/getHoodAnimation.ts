/*
 * Turns a hood's status, level and light colours into the state and drawing for its animation.
 */
import type { ApplianceState } from '@/media/appliances/model/Drawing';
import { hoodWith } from '@/media/appliances/model/drawings/cooking';
import { faint, flat } from '@/media/appliances/model/pen';
import { HoodStatus } from './HoodStatus';

export const drawingStates: Record<HoodStatus, ApplianceState> = {
  NotConnected: 'offline',
  Working: 'working',
  Ready: 'idle',
  Error: 'faulty',
};

interface Shining {
  white?: string;
  coloured?: string;
}

const BEAM = 'M26 56h68l14 52q-48 8-96 0z';
const GLOW = 'M14 56h92l6 22q-52 9-104 0z';

/** A drawing of the hood with its current lights, and steam that rises faster at a higher speed. */
export function getHoodAnimation(status: HoodStatus, speed: number, { white, coloured }: Shining) {
  // A light without a colour adds nothing, and a hood that isn't connected gets neither. The
  // number passed along with the lights falls with the speed: 3.6 at 0, 1.2 at 4.
  const lights = [white ? faint(0.7, flat(white, BEAM)) : [], coloured ? faint(0.6, flat(coloured, GLOW)) : []];
  return {
    state: drawingStates[status],
    drawing: hoodWith(status === HoodStatus.NotConnected ? [] : lights, 3.6 / (1 + speed / 2)),
  };
}
