import type { PictureTable } from '@/media/pictures/model/PictureRow';
import type { Sight } from './cavity';
import { cavityDrawing, trays } from './cavityDrawing.ts';

const stages = { cold: undefined, half: 0.5, done: 1 };

/** What the camera of the demo's oven shows, so that it needs no network. */
export const pictures: PictureTable = Object.fromEntries(
  (Object.keys(trays) as Sight[]).flatMap((sight) =>
    Object.entries(stages).map(([stage, doneness]) => [
      `cavity-${sight}-${stage}`,
      { draw: (bodyOf) => cavityDrawing(bodyOf, sight, doneness) },
    ]),
  ),
);
