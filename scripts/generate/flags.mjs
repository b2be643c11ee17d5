// Takes the flags of the wine countries from their package, as plain paths: the app draws them like its icons.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { countryPositions } from '../../src/screens/appliance-dashboard/dashboards/wine/statistics/map/model/countryPositions.ts';
import { pathOf } from './icons/path.mjs';
import { writeChanged } from './writeChanged.mjs';

const attributesOf = (text) =>
  Object.fromEntries([...text.matchAll(/([\w-]+)="([^"]*)"/g)].map((found) => found.slice(1)));

/** The shapes of a group take its colour. */
function flagOf(svg) {
  let inherited;
  const paths = [];
  for (const [, closing, tag, text] of svg.matchAll(/<(\/?)(svg|g|path|circle|ellipse)\b([^>]*)>/g)) {
    const attributes = attributesOf(text);
    if (tag === 'g') inherited = closing ? undefined : attributes.fill;
    else if (tag !== 'svg') paths.push([attributes.fill ?? inherited ?? '#000', pathOf(tag, attributes)]);
  }
  return { viewBox: /viewBox="([^"]*)"/.exec(svg)[1], paths };
}

export function generateFlags(root, target) {
  const flags = [...countryPositions.keys()].map((code) => {
    const file = join(root, 'node_modules/country-flag-icons/3x2', `${code.toUpperCase()}.svg`);
    return [code, flagOf(readFileSync(file, 'utf8'))];
  });
  const type = 'Partial<Record<string, { viewBox: string; paths: [fill: string, outline: string][] }>>';
  writeChanged(
    join(target, 'flags.ts'),
    `export const flags: ${type} = ${JSON.stringify(Object.fromEntries(flags))};\n`,
  );
}
