/*
 * Provides the colours and reusable parts from which illustrations are composed. Simple parts are
 * a single layer, larger ones an array that the caller spreads into scene. The functions only
 * build path strings and layers from their arguments and keep no state.
 */
import { area, body, lines, type RowLayer } from './iconRows.ts';
import { box, flake, rays, ring } from './shapes.ts';

// Parts of the illustrations, on a canvas of 120 units.
export const ink = '#0A4A68';
export const [white, pale, tint, blue, deepBlue] = ['#FFF', '#DDEFFA', '#B8E0EA', '#28ABE3', '#0A648B'];
export const [yellow, coral, green] = ['#FFC400', '#F9645E', '#53B457'];

export const filled = (color: string, ...shapes: string[]) => body(color, ink, ...shapes);
export const drawn = (...shapes: string[]) => lines(ink, ...shapes);
/**
 * The width sits on the layer itself, apart from any lineWidth set on the row.
 */
export const thick = (color: string, lineWidth: number, ...shapes: string[]) => ({
  ...lines(color, ...shapes),
  lineWidth,
});

/** The background shape of every illustration. */
export const backdrop = area(pale, 'M61 8c29-1 51 20 51 48 0 30-21 56-53 56C29 112 8 91 8 62 8 31 31 9 61 8z');
/**
 * The backdrop comes first so that the other layers lie on top of it.
 */
export const scene = (...layers: RowLayer[]) => [backdrop, ...layers];

export const washer = (x: number, y: number, width: number, height: number) => {
  const panel = height / 5;
  // The drum must fit the space below the panel in both directions. washer(66, 42, 38, 50) has a
  // panel of 10, so the radius is min(38, 40) * 0.31 = 11.78.
  const radius = Math.min(width, height - panel) * 0.31;
  const [cx, cy] = [x + width / 2, y + panel + (height - panel) / 2];
  return [
    filled(white, box(x, y, width, height, 4)),
    filled(tint, ring(cx, cy, radius)),
    drawn(`M${x} ${y + panel}h${width}`, `M${x + width * 0.15} ${y + panel / 2}h${width * 0.25}`),
    area(coral, ring(x + width * 0.8, y + panel / 2, panel * 0.22)),
  ];
};

/**
 * The path starts at the lower tip, 24 * k below y, and reaches 24 * k to either side of x.
 */
export const heart = (x: number, y: number, k: number) =>
  `M${x} ${y + 24 * k}c${-16 * k} ${-11 * k} ${-24 * k} ${-20 * k} ${-24 * k} ${-31 * k}a${12.4 * k} ${12.4 * k} 0 0 1 ${24 * k} ${-4.5 * k}a${12.4 * k} ${12.4 * k} 0 0 1 ${24 * k} ${4.5 * k}c0 ${11 * k} ${-8 * k} ${20 * k} ${-24 * k} ${31 * k}z`;

/**
 * The point (x, y) is the middle of the neckline, and the hem lies 44.5 units below it.
 */
export const shirt = (x: number, y: number) =>
  `M${x - 8} ${y}l-13 5.5 4 13 5.5-2v26a2 2 0 0 0 2 2h19a2 2 0 0 0 2-2v-26l5.5 2 4-13-13-5.5a8 8 0 0 1-16 0z`;

/**
 * The sign is a path in canvas coordinates and does not move with cx and cy.
 */
export const badge = (cx: number, cy: number, color: string, sign: string) => [
  filled(color, ring(cx, cy, 15)),
  thick(white, 4, sign),
];

export const shade = '#B8CBD9';
export const sun = (cx: number, cy: number, r: number) => [
  thick(yellow, 5, rays(cx, cy, r + 8, r + 14)),
  filled(yellow, ring(cx, cy, r)),
];
export const moon = (x: number, y: number, k: number) =>
  filled(
    yellow,
    `M${x + 6 * k} ${y - 26 * k}a${26 * k} ${26 * k} 0 1 0 ${20 * k} ${32 * k}a${22 * k} ${22 * k} 0 0 1 ${-20 * k} ${-32 * k}z`,
  );
/**
 * The closing line forms a flat base at y + 20.
 */
export const cloud = (color: string, x: number, y: number) =>
  filled(color, `M${x - 22} ${y + 20}a15 15 0 0 1-2-29.9a22 22 0 0 1 42-4a17 17 0 0 1 5 33.9z`);
/**
 * Only x can be moved; the bolt always runs from y = 64 to 99.
 */
export const lightning = (x: number) => filled(yellow, `M${x + 3} 64l-13 19h10l-5 16 17-22h-10l6-13z`);
export const rain = [thick(blue, 4.5, 'M38 82l-4 11M84 82l-4 11M52 88l-4 11M70 88l-4 11')];
export const snow = [thick(blue, 3, flake(38, 88, 6), flake(60, 96, 6), flake(82, 88, 6))];
