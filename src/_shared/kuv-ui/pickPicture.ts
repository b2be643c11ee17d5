import type { PickedPicture } from '@/platform/image/types';
import { keepPicture } from './keepPicture';

/** Lets the person pick a picture, and stores a copy of it. Undefined when they cancel. */
export async function pickPicture(): Promise<PickedPicture | undefined> {
  const { picturePicker } = await import('@/platform/image/picturePicker');
  const picked = await picturePicker.pick();
  return picked && keepPicture(picked);
}
