// SVG path data, brought to the grid of the outlines and written as short as it gets.
import { box, oval, ring } from '../../../src/media/icons/model/shapes.ts';

const numbersOf = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: 7, Z: 0 };
const number = /^[\s,]*([-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?)/i;
const flag = /^[\s,]*([01])/;

/** The commands of a path: each letter with its numbers. The flags of arcs may stand without blanks. */
export function parse(data) {
  const commands = [];
  let rest = data.trim();
  let letter;
  while (rest) {
    if (/^[a-z]/i.test(rest)) {
      letter = rest[0];
      rest = rest.slice(1);
    } else if (letter === 'M') letter = 'L';
    else if (letter === 'm') letter = 'l';

    const values = [];
    for (let i = 0; i < numbersOf[letter.toUpperCase()]; i++) {
      const found = (/a/i.test(letter) && (i === 3 || i === 4) ? flag : number).exec(rest);
      if (!found) throw new Error(`Not a path: ${data}`);
      values.push(Number(found[1]));
      rest = rest.slice(found[0].length);
    }
    // A path begins at an absolute point, however it's written.
    commands.push([commands.length ? letter : 'M', values]);
    rest = rest.replace(/^[\s,]+/, '');
  }
  return commands;
}

/**
 * Moves a path down and then scales it, in integers. Rounding errors would add up, so each relative step is computed
 * from the rounded position.
 */
export function enlarge(data, scale, down = 0) {
  let text = '';
  let last = '';
  let pen = [0, 0];
  let start = pen;

  for (const [letter, values] of parse(data)) {
    const kind = letter.toUpperCase();
    const isRelative = kind !== letter;
    const end = [...pen];
    const numbers = values.map((value, index) => {
      if (kind === 'A' && index < 5) return index < 2 ? Math.round(value * scale) : value;
      const axis = kind === 'H' ? 0 : kind === 'V' ? 1 : kind === 'A' ? index - 5 : index % 2;
      end[axis] = isRelative ? pen[axis] + value : value + (axis ? down : 0);
      return Math.round(end[axis] * scale) - (isRelative ? Math.round(pen[axis] * scale) : 0);
    });

    const words = numbers.join(' ').replaceAll(' -', '-');
    const goesOn = letter === last && kind !== 'M';
    text += (goesOn ? (words.startsWith('-') ? '' : ' ') : letter) + words;
    last = letter;

    pen = kind === 'Z' ? start : end;
    if (kind === 'M') start = pen;
  }
  return text;
}

/** The outline of a basic SVG shape, given its attributes. */
export function pathOf(tag, attributes) {
  const n = (name) => Number(attributes[name] ?? 0);
  switch (tag) {
    case 'path':
      return attributes.d;
    case 'circle':
      return ring(n('cx'), n('cy'), n('r'));
    case 'ellipse':
      return oval(n('cx'), n('cy'), n('rx'), n('ry'));
    case 'rect':
      return box(n('x'), n('y'), n('width'), n('height'), n('rx'));
    case 'line':
      return `M${attributes.x1} ${attributes.y1}L${attributes.x2} ${attributes.y2}`;
    case 'polyline':
      return `M${attributes.points}`;
    case 'polygon':
      return `M${attributes.points}z`;
    default:
      throw new Error(`No outline for <${tag}>`);
  }
}
