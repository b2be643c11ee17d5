/*
 * Serves pictures of an oven cavity as PNG files. The address alone holds what to draw: the sight,
 * how far it is cooked and the frame. The drawing is made as markup and then rendered by `sharp`.
 */
import type { Sight } from '@/services/clients/camera/cavity';
import { cavityDrawing, trays } from '@/services/clients/camera/cavityDrawing';
import type { Area } from '../http/httpServer';
import { Refusal } from '../http/Refusal';

/**
 * `Object.hasOwn` turns down inherited names such as `toString`, which `in` would accept.
 */
export const isSight = (name: unknown): name is Sight => typeof name === 'string' && Object.hasOwn(trays, name);

async function drawCavity(sight: Sight, doneness: number | undefined, frame: number) {
  // Both modules load with the first picture, not at start-up.
  const { default: sharp } = await import('sharp');
  const { default: motifs } = await import('@iconify-json/fluent-emoji-flat/icons.json', { with: { type: 'json' } });
  const drawing = cavityDrawing((motif) => motifs.icons[motif].body, sight, doneness, frame);
  return sharp(Buffer.from(drawing)).png().toBuffer();
}

/** Serves the addresses that `cavityPicture` makes. */
export const serveCavityPictures: Area = async ({ address }) => {
  // An address that doesn't match leaves `sight` undefined, which ends in the 404 below. A
  // percentage of 75 becomes 0.75.
  const [, sight, percent, frame] = /^camera\/(\w+)-(cold|\d{1,2}|100)-(\d{1,9})\.png$/.exec(address) ?? [];
  if (!isSight(sight)) throw new Refusal(404, { error: 'No such picture' });
  const doneness = percent === 'cold' ? undefined : Number(percent) / 100;
  return { body: await drawCavity(sight, doneness, Number(frame)), contentType: 'image/png' };
};
