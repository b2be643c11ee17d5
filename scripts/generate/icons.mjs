// Combines the rows of the icon tables with the outlines of their motifs, into one module per family. So a screen only
// loads the families that it uses, and only the needed icons of the icon packages are bundled.
import { globSync } from 'node:fs';
import { basename, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { animations } from '../../src/media/icons/model/animations.ts';
import { glyphs } from '../../src/media/icons/model/glyphs.ts';
import { illustrativeIcons } from '../../src/media/icons/model/illustrativeIcons.ts';
import { illustrations } from '../../src/media/icons/model/illustrations.ts';
import { monochromeIcons } from '../../src/media/icons/model/monochromeIcons.ts';
import { lottieOf } from './icons/lottie.mjs';
import { outlineOf } from './icons/outlines.mjs';
import { writeChanged } from './writeChanged.mjs';

/**
 * Four decimals are enough for a transform, and `Number` drops trailing zeros: 32 / 960 becomes
 * 0.0333.
 */
const short = (value) => Number(value.toFixed(4));

/** Motifs keep their grid of 960 units; a transform scales and moves them. */
function layerOf({ motif, place, ...layer }, [width, height], root) {
  // A layer without a motif already has its final form, so it passes through unscaled.
  if (!motif) return layer;
  const { fill, line } = outlineOf(motif, root);
  // A place is a side alone, which gets centred, or [x, y, side]. Without one, a motif on a 40 by
  // 40 drawing gets the side 32 and the offset (40 - 32) / 2, which gives "translate(4
  // 4)scale(0.0333)".
  const side = place?.[2] ?? place ?? (width === 40 ? 32 : Math.min(width, height));
  const [x, y] = Array.isArray(place) ? place : [(width - side) / 2, (height - side) / 2];
  const transform = `${x || y ? `translate(${short(x)} ${short(y)})` : ''}scale(${short(side / 960)})`;
  // The width of 60 is in grid units: at a side of 24 it's 60 * 24 / 960 = 1.5. The row's own
  // values come last, so they override the computed ones.
  return { area: fill || undefined, ...(line && { lines: line, lineWidth: 60 }), transform, ...layer };
}

/**
 * A simple icon describes its only layer in the row itself: those fields end up in `only` and fill
 * the default empty layer. Where a row has several layers, `only` holds their common defaults.
 */
function icon({ size, viewBox, sizing, takes, fixed, kit, layers = [{}], ...only }, root) {
  const [width, height = width] = [size].flat();
  const canvas = viewBox === true ? `0 0 ${width} ${height}` : viewBox;
  // Layers are placed in units of the viewBox, not of the size: an icon of 40 with the box "0 0 24
  // 24" is laid out on 24 by 24.
  const drawn = canvas ? canvas.split(' ').slice(2).map(Number) : [width, height];
  const data = {
    // The defaults of the kit's root element can be left out.
    ...(!(kit && width === 24 && height === 24) && { width, height }),
    ...(!(kit && canvas === '0 0 24 24') && { viewBox: canvas }),
    sizing,
    takes,
    fixed,
    layers: layers.map((layer) => layerOf({ ...only, ...layer }, drawn, root)),
  };
  // An empty kit still selects `createKitIcon`, but adds no second argument.
  const rule = kit && Object.keys(kit).length ? `, ${JSON.stringify(kit)}` : '';
  return `${kit ? 'createKitIcon' : 'createIcon'}(${JSON.stringify(data)}${rule})`;
}

function glyph(motif, root) {
  const { fill, line } = outlineOf(motif, root);
  // For a motif of strokes only, the template writes the word undefined as the first argument, so
  // the strokes stay the second one.
  return `createGlyph(${JSON.stringify(fill || undefined)}${line && `, ${JSON.stringify(line)}`})`;
}

function moduleOf(lines) {
  const text = lines.join('\n');
  // The imports are read off the finished text, so a module imports just the makers that it calls.
  // An empty table matches nothing and gets no imports.
  const makers = [...new Set(text.match(/create(Glyph|Icon|KitIcon)(?=\()/g))];
  return `${makers.map((maker) => `import { ${maker} } from '@/media/icons/${maker}';\n`).join('')}\n${text}\n`;
}

const mapOf = (name, table, write, root) => [
  `export const ${name} = {`,
  ...Object.entries(table).map(([key, row]) => `  '${key}': ${write(row, root)},`),
  '};',
];

/**
 * The annotation lets a bundler drop the icons that nobody imports. Unlike the quoted keys of
 * `mapOf`, the names here must be valid identifiers.
 */
const exportsOf = (table, root) =>
  Object.entries(table).map(([name, row]) => `export const ${name} = /*#__PURE__*/ ${icon(row, root)};`);

export async function generateIcons(root, target) {
  const write = (name, text) => writeChanged(join(target, 'icons', `${name}.ts`), text);
  write('monochrome', moduleOf(mapOf('IconMonochromeMap', monochromeIcons, glyph, root)));
  write('glyphs', moduleOf(mapOf('GlyphMap', glyphs, glyph, root)));
  write('illustrative', moduleOf(mapOf('IconIllustrativeMap', illustrativeIcons, icon, root)));
  write('illustrations', moduleOf(mapOf('IllustrationMap', illustrations, icon, root)));

  for (const file of globSync('src/media/icons/model/families/*.ts', { cwd: root })) {
    const name = basename(file, '.ts');
    // A family's table must be exported under the name of its file, since it's looked up by that.
    // The import needs a file URL because an absolute Windows path isn't a valid specifier.
    const tables = await import(pathToFileURL(join(root, file)).href);
    write(name, moduleOf(exportsOf(tables[name], root)));
  }

  for (const [name, animation] of Object.entries(animations))
    writeChanged(join(target, `${name}.json`), JSON.stringify(lottieOf(animation)));
}
