// Finds the outline of a motif: an own drawing, else one of the icon packages.
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { drawings } from '../../../src/media/icons/model/drawings.ts';
import { enlarge, pathOf } from './path.mjs';

const everydaySigns = 'node_modules/@material-symbols/svg-400/rounded';
const careSigns = 'node_modules/@tabler/icons/icons';

const attributesOf = (text) =>
  Object.fromEntries([...text.matchAll(/([\w-]+)="([^"]*)"/g)].map((found) => found.slice(1)));

/**
 * Only the path data survives later on, so a shape marked as having no stroke would become visible
 * if it weren't dropped here.
 */
const shapesOf = (svg) =>
  [...svg.matchAll(/<(path|circle|ellipse|rect|line|polyline|polygon)\s([^>]*?)\/?>/g)]
    .map(([, tag, attributes]) => [tag, attributesOf(attributes)])
    .filter(([, attributes]) => attributes.stroke !== 'none');

/** Its areas and its strokes, on a grid of 960 units: so whole numbers are exact enough. */
export function outlineOf(motif, root) {
  // Own drawings win over a package's motif of the same name.
  if (Object.hasOwn(drawings, motif)) {
    const drawing = drawings[motif];
    // A plain string or list means strokes; only the object form can have areas too.
    const { fill = [], line = [] } =
      Array.isArray(drawing) || typeof drawing === 'string' ? { line: drawing } : drawing;
    return { fill: enlarge([fill].flat().join(''), 40), line: enlarge([line].flat().join(''), 40) };
  }
  const isCareSign = motif.startsWith('tabler:');
  // "tabler:filled/heart" gives the style "filled" and the name "heart", while "tabler:heart"
  // gives "outline" and "heart". Other motifs use neither value, as their whole name is the
  // file's.
  const [style, name] = motif.replace('tabler:filled/', 'filled:').replace('tabler:', 'outline:').split(':');
  const file = join(root, isCareSign ? `${careSigns}/${style}/${name}.svg` : `${everydaySigns}/${motif}.svg`);
  if (!existsSync(file)) throw new Error(`There is no motif "${motif}"`);
  const path = shapesOf(readFileSync(file, 'utf8'))
    .map((shape) => pathOf(...shape))
    .join('');
  // These signs already use 960 units, but lie above the zero line: moved down by 960, a y of -200
  // becomes 760. The others grow from 24 units by the factor 40.
  if (!isCareSign) return { fill: enlarge(path, 1, 960), line: '' };
  return style === 'filled' ? { fill: enlarge(path, 40), line: '' } : { fill: '', line: enlarge(path, 40) };
}
