import { expect, test } from 'vitest';
import { drawnTypes, lookOf } from './applianceDrawings.ts';
import { applianceSvg } from './applianceSvg.ts';
import { layersOf } from './layersOf.ts';

/** Each one is a picture in the graphics card's memory, and a home can show a dozen appliances at work. */
const MOST_LAYERS = 8;

test.each([...drawnTypes, 'constructor'])('%s is only animated at work, and shows each state', (type) => {
  const { drawing } = lookOf(type);
  const atWork = layersOf(drawing, 'working', true);
  expect(atWork.some((layer) => layer.motion)).toBe(true);
  expect(atWork.length).toBeLessThanOrEqual(MOST_LAYERS);
  for (const still of [layersOf(drawing, 'working', false), layersOf(drawing, 'idle', true)]) {
    expect(still.map((layer) => layer.motion)).toEqual([undefined]);
  }

  const pictures = (['idle', 'working', 'offline', 'faulty'] as const).map((state) => applianceSvg(type, state));
  expect(new Set(pictures).size).toBe(4);
  expect(pictures.join('')).not.toMatch(/NaN|undefined/);
});
