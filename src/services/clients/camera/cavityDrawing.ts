/*
 * Draws the inside of an oven as SVG text, with the food that belongs to the content. The caller
 * supplies the function that gives a motif's markup, so the drawing loads no pictures itself. The
 * same arguments give the same drawing, as long as that function does too.
 */
import type { FlatMotif } from '@/generated/pictures/FlatMotif';
import type { Sight } from './cavity';

/** What lies on the tray, as motifs of the flat colour set. */
export const trays = {
  EMPTY: [],
  MEAT_POULTRY: ['potato', 'poultry-leg', 'poultry-leg', 'potato'],
  FISH_SEA_FOOD: ['tomato', 'fish', 'lemon'],
  VEGETABLES: ['bell-pepper', 'eggplant', 'tomato', 'onion'],
  PIZZA_FOCACCIA: ['pizza', 'pizza', 'pizza'],
  BREAD_PASTA: ['bread', 'bread'],
  SAVOURY_TARTS_PIES: ['pie'],
  SWEET_BAKERY: ['cupcake', 'cupcake', 'cupcake', 'cupcake'],
} satisfies Record<Sight, readonly FlatMotif[]>;

/**
 * Joins the pieces without a separator; `place` runs from 0 to `count` - 1.
 */
const repeated = (count: number, draw: (place: number) => string) =>
  Array.from({ length: count }, (_, place) => draw(place)).join('');

/**
 * The inside of an oven as an SVG document. Food rises and browns with its doneness; without one the oven is cold. The
 * fan turns from frame to frame.
 */
export function cavityDrawing(bodyOf: (motif: FlatMotif) => string, sight: Sight, doneness?: number, frame = 0) {
  // Compared with undefined because 0 is a valid doneness: the oven is then already hot, but the
  // food still raw.
  const isHot = doneness !== undefined;
  const done = doneness ?? 0;

  const food = trays[sight];
  // Four pieces are 155 apart, with centres from 247.5 to 712.5, and each is 178.25 wide when done
  // or about 153 when raw. A single pie would get 713 and is held at 330. An empty tray divides by
  // zero, which does no harm because no piece is drawn.
  const step = 620 / food.length;
  const side = Math.min(330, step * 1.15) * (0.86 + 0.14 * done);
  const dish = food.map((name, place) => {
    const x = 170 + step * (place + 0.5) - side / 2;
    return `<g transform="translate(${x} ${560 - side * 0.92}) scale(${side / 32})">${bodyOf(name)}</g>`;
  });
  // Factors for the colour filter. At full doneness they are 0.88, 0.68 and 0.45: blue fades most,
  // which turns the food brown.
  const [red, green, blue] = [1 - 0.12 * done, 1 - 0.32 * done, 1 - 0.55 * done];
  const blades = repeated(6, (n) => `<ellipse cy="-58" rx="22" ry="50" transform="rotate(${n * 60})"/>`);
  const runners = repeated(
    4,
    (n) => `M0 ${150 + n * 125}L150 ${190 + n * 85}M960 ${150 + n * 125}L810 ${190 + n * 85}`,
  );
  // The rods spread from 44 apart at the back to 60 at the front, for perspective. The last runs
  // from 788 to 900, where the grid's two cross bars end.
  const rods = repeated(15, (n) => `M${172 + n * 44} 470L${60 + n * 60} 650`);
  // Each plume climbs 16 per frame and starts over after four frames. Its opacity grows with the
  // doneness, so a cold oven shows none.
  const steam = repeated(3, (n) => `M${350 + n * 130} ${330 - ((frame + n) % 4) * 16}q-22-28 0-56t0-56`);

  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 960 720" width="640" height="480">
    <radialGradient id="lamp" cx="0.75" cy="0.15" r="0.9">
      <stop stop-color="${isHot ? '#FFB65C' : '#FFE9C2'}" stop-opacity="0.5"/><stop offset="1" stop-opacity="0.2"/>
    </radialGradient>
    <filter id="browned" color-interpolation-filters="sRGB">
      <feColorMatrix values="${red} 0 0 0 0 0 ${green} 0 0 0 0 0 ${blue} 0 0 0 0 0 1 0"/>
    </filter>
    <rect width="960" height="720" fill="#26262B"/>
    <path d="M0 720L150 520h660l150 200z" fill="#1B1B1F"/>
    <rect x="150" y="110" width="660" height="410" rx="14" fill="#3A3940"/>
    <circle cx="480" cy="290" r="122" fill="#222226" stroke="#55545C" stroke-width="6"/>
    <g transform="translate(480 290) rotate(${frame * 23})" fill="#4A4951">${blades}<circle r="24" fill="#66656E"/></g>
    <path d="M200 80L150 30h180l20 50h260l20-50h180l-50 50" fill="none" stroke="${isHot ? '#FF6A3D' : '#55545C'}"
      stroke-width="12" stroke-linejoin="round" stroke-linecap="round"/>
    <path d="${runners}${rods}M172 470h616M60 650h840" stroke="#8B8A93" stroke-width="5" stroke-linecap="round"/>
    <rect width="960" height="720" fill="url(#lamp)"/>
    <circle cx="750" cy="165" r="26" fill="#FFF6DD"/>
    ${food.length ? '<path d="M200 490h560l80 110H120z" fill="#E9DDC4" stroke="#17171A" stroke-width="16" stroke-linejoin="round"/>' : ''}
    <g filter="url(#browned)">${dish.join('')}</g>
    <path d="${steam}" fill="none" stroke="#FFF" stroke-opacity="${food.length ? done * 0.3 : 0}" stroke-width="12" stroke-linecap="round"/>
  </svg>`;
}
