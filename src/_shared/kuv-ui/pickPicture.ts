import type { PickedPicture } from '@/platform/image/types';
import { keepPicture } from './keepPicture';

/** Lets the person choose a picture, and keeps a copy of it. Nothing when they choose none. */
export async function pickPicture(): Promise<PickedPicture | undefined> {
  const { picturePicker } = await import('@/platform/image/picturePicker');
  const picked = await picturePicker.pick();
  return picked && keepPicture(picked);
}
