// A row of a picture table as an SVG document. Cards crop it, so the subject keeps to the middle.
import { applianceSvg } from '../../../src/media/appliances/model/applianceSvg.ts';
import { bottle } from '../../../src/media/pictures/model/bottle.ts';
import { grounds } from '../../../src/media/pictures/model/PictureRow.ts';

export const [WIDTH, HEIGHT] = [900, 600];

const disc = (x, y, radius, fill) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

/** Each has its scenery, and for each motif in turn a place: middle, size and tilt. */
const arrangements = {
  around: {
    scenery: (tone) => disc(450, 300, 235, tone) + disc(60, 560, 120, tone) + disc(860, 50, 90, tone),
    places: [
      [450, 300, 340],
      [680, 410, 170, 10],
      [225, 195, 150, -10],
      [700, 165, 110, 8],
      [205, 435, 110, -8],
    ],
  },
  shelf: {
    // The floor begins at y = 440, and the motifs reach below that edge, so they seem to stand on
    // it: the first ends at 310 + 350 / 2 = 485, the smallest at 492.5.
    scenery: (tone) => `${disc(740, 130, 70, tone)}<rect y="440" width="${WIDTH}" height="160" fill="${tone}"/>`,
    places: [
      [450, 310, 350],
      [690, 400, 175],
      [215, 405, 165],
      [825, 445, 95],
      [85, 445, 95],
    ],
  },
  plate: {
    // The order matters, as later discs cover earlier ones. The first lies 8 to the right of the
    // white plate and 12 below it, so a crescent of it remains visible as a shadow.
    scenery: (tone) => disc(458, 312, 240, tone) + disc(450, 300, 238, '#FFF') + disc(450, 300, 185, '#F6F5F1'),
    places: [
      [450, 300, 280],
      [735, 435, 160, 14],
      [165, 170, 150, -14],
      [750, 140, 115, 10],
      [150, 460, 115, -10],
    ],
  },
};

/**
 * Capitals alone mark an appliance; a name with a small letter, digit or hyphen is looked up in
 * the flat set.
 */
const isAppliance = (motif) => /^[A-Z]+$/.test(motif);

function drawingOf(motif, flatSet) {
  if (isAppliance(motif)) return applianceSvg(motif);
  // An unknown motif leaves its place empty instead of stopping the composition.
  const body = flatSet.icons[motif]?.body ?? '';
  return `<svg viewBox="0 0 ${flatSet.width} ${flatSet.height}">${body}</svg>`;
}

function placed(motif, [x, y, side, tilt = 0], flatSet) {
  // The appliances' drawings have a margin of their own, and stand upright.
  const [size, angle] = isAppliance(motif) ? [side * 1.2, 0] : [side, tilt];
  // Replaces the root tag's attributes except for its viewBox. Starting at minus half the size
  // puts the drawing's middle at the origin, so the group around it can move it to (x, y) and tilt
  // it about its own middle: a size of 170 starts at -85.
  const drawing = drawingOf(motif, flatSet).replace(
    /<svg[^>]*(viewBox="[^"]*")[^>]*>/,
    `<svg $1 x="${-size / 2}" y="${-size / 2}" width="${size}" height="${size}">`,
  );
  return `<g transform="translate(${x} ${y}) rotate(${angle})">${drawing}</g>`;
}

/**
 * Turns property names into SVG attributes, such as `strokeWidth` into stroke-width.
 */
const attributesOf = (path) =>
  Object.entries(path)
    .map(([name, value]) => ` ${name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}="${value}"`)
    .join('');

function bottleOf({ bottle: color, emblem }, flatSet) {
  const { viewBox, label, paths } = bottle;
  const [, , width, height] = viewBox.split(' ');
  const drawing = paths(color).map((path) => `<path${attributesOf(path)}/>`);
  // The label serves as the emblem's place, in units of the viewBox. Only the outer size is
  // multiplied by 4, so the label needs no conversion. The emblem comes last and lies on top of
  // the bottle.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}" width="${width * 4}" height="${height * 4}">${drawing.join('')}${placed(emblem, label, flatSet)}</svg>`;
}

export function compose(row, flatSet) {
  // Such a row returns its whole document itself and gets only a lookup for the bodies of flat
  // motifs. Unlike in `drawingOf`, an unknown name throws here.
  if ('draw' in row) return row.draw((motif) => flatSet.icons[motif].body);
  if ('bottle' in row) return bottleOf(row, flatSet);
  const { motifs, ground, arrangement = 'around' } = row;
  const [light, tone] = grounds[ground];
  const { scenery, places } = arrangements[arrangement];
  // Motifs beyond the arrangement's five places are left out. The first gets the largest place,
  // and later ones are painted over it where they overlap.
  const things = motifs.slice(0, places.length).map((motif, index) => placed(motif, places[index], flatSet));
  const content = `<rect width="${WIDTH}" height="${HEIGHT}" fill="${light}"/>${scenery(tone)}${things.join('')}`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" width="${WIDTH}" height="${HEIGHT}">${content}</svg>`;
}
