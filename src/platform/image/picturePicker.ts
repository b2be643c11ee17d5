/*
 * Lets the person choose one image and returns just its address and size.
 */
import { launchImageLibraryAsync } from 'expo-image-picker';
import type { PicturePicker } from './types';

/** Phones show their gallery, browsers their file chooser. */
export const picturePicker: PicturePicker = {
  async pick() {
    const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'], quality: 1 });
    // Cancelling gives no assets, so picked and the result are undefined.
    const [picked] = assets ?? [];
    return picked && { uri: picked.uri, width: picked.width, height: picked.height };
  },
};
