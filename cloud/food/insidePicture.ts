/*
 * Draws the inside of a stocked refrigerator as an SVG, turns it into a JPEG and hands it out as a
 * stored file. The drawing is made on first demand and then reused.
 */
import type { StoredFile } from '@/services/model/storedFile';

const WIDTH = 720;
const HEIGHT = 1080;
/**
 * Counted back from each request, so the picture is always 25 minutes old.
 */
const MINUTES_SINCE_DOOR = 25;

/** What stands on each shelf, as motifs of the flat colour set, and the height of that shelf. */
const shelves = [
  [270, 'glass-of-milk', 'beverage-box', 'jar', 'honey-pot'],
  [500, 'cheese-wedge', 'butter', 'egg', 'shortcake'],
  [730, 'pot-of-food', 'cut-of-meat', 'green-salad'],
  [990, 'leafy-green', 'tomato', 'carrot', 'red-apple'],
] as const;

async function draw() {
  // Loaded here, so that both libraries cost nothing until a picture is needed.
  const { default: sharp } = await import('sharp');
  const { default: motifs } = await import('@iconify-json/fluent-emoji-flat/icons.json', { with: { type: 'json' } });
  const stocked = shelves.map(([y, ...food]) => {
    // Four things get 140 each, so the first is centred at 150 and starts at 86: a motif of 32
    // units is 128 wide at scale 4.
    const step = 560 / food.length;
    const things = food.map(
      (name, place) =>
        `<g transform="translate(${80 + step * (place + 0.5) - 64} ${y - 124}) scale(4)">${motifs.icons[name].body}</g>`,
    );
    // Comes after the things, so the shelf's edge covers their lowest 4 pixels.
    return `${things.join('')}<path d="M70 ${y}h580l40 22v12H30v-12z" fill="#BFDCE8" stroke="#93B7C6" stroke-width="2"/>`;
  });
  // Later shapes cover earlier ones: the translucent drawer must follow the shelves for the
  // vegetables to show through.
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
    <radialGradient id="lamp" cy="0.1" r="1"><stop stop-color="#FFFFFF"/><stop offset="1" stop-color="#D3DFE5"/></radialGradient>
    <rect width="${WIDTH}" height="${HEIGHT}" fill="#B4C3CB"/>
    <rect x="70" y="50" width="580" height="960" rx="16" fill="url(#lamp)"/>
    <rect x="250" y="20" width="220" height="16" rx="8" fill="#FFFDEB"/>
    ${stocked.join('')}
    <rect x="40" y="915" width="640" height="140" rx="18" fill="#DCEFF7" fill-opacity="0.6" stroke="#93B7C6" stroke-width="3"/>
    <rect x="290" y="1005" width="140" height="14" rx="7" fill="#93B7C6"/>
  </svg>`;
  return [...(await sharp(Buffer.from(picture)).jpeg({ quality: 80 }).toBuffer())];
}

/**
 * Holds the promise, not the bytes, so requests arriving during the drawing share it.
 */
let drawn: Promise<number[]> | undefined;

/** What a refrigerator's camera saw when the door last closed. */
export const insidePicture = async (): Promise<StoredFile> => ({
  Key: 'inside',
  ContentType: 'image/jpeg',
  LastModified: new Date(Date.now() - MINUTES_SINCE_DOOR * 60_000).toISOString(),
  Body: { data: await (drawn ??= draw()) },
});
