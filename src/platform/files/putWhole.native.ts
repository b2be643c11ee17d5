import { File, Paths } from './library.native';
import { fileAt } from './fileAt.native';

let parts = 0;

/** Writes to a temporary file, and moves it to its target when it's complete. After a failure it's deleted. */
export async function putWhole(target: string, fill: (part: File) => Promise<unknown>) {
  const place = fileAt(target);
  const part = new File(Paths.cache, `${Date.now()}-${(parts += 1)}.part`);
  try {
    await fill(part);
    place.parentDirectory.create({ intermediates: true, idempotent: true });
    await part.move(place, { overwrite: true });
  } catch (error) {
    if (part.exists) part.delete();
    throw error;
  }
}
