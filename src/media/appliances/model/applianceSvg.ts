/*
 * Turns the drawing looked up for a type and variant into one SVG string. The state decides which
 * layers layersOf yields, and their paths are written out in the same order, so later paths cover
 * earlier ones.
 */
import { lookOf } from './applianceDrawings.ts';
import { CANVAS, type ApplianceState, type DrawingVariant, type Path } from './Drawing.ts';
import { layersOf } from './layersOf.ts';

function element({ strokeWidth, ...path }: Path) {
  // The width is taken out and renamed because SVG spells this attribute with a hyphen. Entries
  // without a value are dropped, or they would be printed as the text undefined.
  const attributes = Object.entries({ ...path, 'stroke-width': strokeWidth }).filter(
    ([, value]) => value !== undefined,
  );
  return `<path ${attributes.map(([name, value]) => `${name}="${value}"`).join(' ')}/>`;
}

/**
 * An appliance as an SVG document without animations and background, for pictures that are composed outside the app.
 */
export function applianceSvg(type: string, state: ApplianceState = 'idle', variant?: DrawingVariant): string {
  const paths = layersOf(lookOf(type, variant).drawing, state).flatMap((layer) => layer.paths.map(element));
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${CANVAS} ${CANVAS}">`,
    `<g fill="none" stroke-linecap="round" stroke-linejoin="round">${paths.join('')}</g></svg>`,
  ].join('');
}
