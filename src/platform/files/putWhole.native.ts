import { File, Paths } from './library.native';
import { fileAt } from './fileAt.native';

let parts = 0;

/** Fills a file elsewhere and moves it to its place when it's whole. After a failure nothing of it stays. */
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
