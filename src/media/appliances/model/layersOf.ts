import { mixedColor } from '../../icons/model/mixedColor.ts';
import { ring } from '../../icons/model/shapes.ts';
import { shapesOf, type ApplianceState, type Drawing, type Path } from './Drawing.ts';
import type { Motion } from './motions.ts';
import { coral, white } from './palette.ts';
import { solid, stroke } from './pen.ts';

/** Paths with the same animation, or without any. */
export interface Layer {
  paths: Path[];
  motion?: Motion;
}

const faultSign = [solid(coral, ring(100, 22, 14)), stroke(white, 3.8, 'M100 14.5v8.5M100 29.5v.1')];

const paled = (color: string | undefined) => color && mixedColor(color, '#7F8C94', white);

/** The visible layers of a drawing in a state, from back to front. Static parts are merged into one layer. */
export function layersOf(drawing: Drawing, state: ApplianceState, mayMove = false): Layer[] {
  const layers: Layer[] = [];
  for (const { states, motion: own, ...path } of shapesOf(state === 'faulty' ? [drawing, faultSign] : drawing)) {
    if (states && !states.includes(state)) continue;
    const motion = mayMove && state === 'working' ? own : undefined;
    const shown = state === 'offline' ? { ...path, fill: paled(path.fill), stroke: paled(path.stroke) } : path;
    const last = layers.at(-1);
    if (last && last.motion === motion) last.paths.push(shown);
    else layers.push({ paths: [shown], motion });
  }
  return layers;
}
