/*
 * Checks for the listed appliance types and variants that their drawings move only when working
 * with motion allowed, stay within the limit of layers, and differ between the four states.
 */
import { expect, test } from 'vitest';
import { drawnTypes, lookOf } from './applianceDrawings.ts';
import { applianceSvg } from './applianceSvg.ts';
import type { DrawingVariant } from './Drawing.ts';
import { layersOf } from './layersOf.ts';

/** Each one is a picture in the graphics card's memory, and a home can show a dozen appliances at work. */
const MOST_LAYERS = 8;

/**
 * 'constructor' is a key that plain objects inherit, so it tests that `lookOf` still yields a
 * usable drawing for such a name.
 */
const looks: [type: string, variant?: DrawingVariant][] = [
  ...[...drawnTypes, 'constructor'].map((type): [string] => [type]),
  ['AC', 'coolingCassette'],
  ['AC', 'coolingDuct'],
  ['AC', 'coolingConsole'],
  ['AC', 'coolingTower'],
];

test.each(looks)('%s %s is only animated at work, and shows each state', (type, variant) => {
  const { drawing } = lookOf(type, variant);
  const atWork = layersOf(drawing, 'working', true);
  expect(atWork.some((layer) => layer.motion)).toBe(true);
  expect(atWork.length).toBeLessThanOrEqual(MOST_LAYERS);
  // Without motion `layersOf` merges all shapes, so exactly one layer without a motion must
  // remain.
  for (const still of [layersOf(drawing, 'working', false), layersOf(drawing, 'idle', true)]) {
    expect(still.map((layer) => layer.motion)).toEqual([undefined]);
  }

  const pictures = (['idle', 'working', 'offline', 'faulty'] as const).map((state) =>
    applianceSvg(type, state, variant),
  );
  // A set drops equal strings, so two states with the same picture would make it smaller than 4.
  expect(new Set(pictures).size).toBe(4);
  expect(pictures.join('')).not.toMatch(/NaN|undefined/);
});
