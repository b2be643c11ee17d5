import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { PictureEditor } from './types';

const formats = { jpeg: SaveFormat.JPEG, png: SaveFormat.PNG, webp: SaveFormat.WEBP };

/** A photo of 108 megapixels, decoded whole, can end the app. */
const largest = { maxWidth: 5000, maxHeight: 5000 };

type Context = ReturnType<typeof ImageManipulator.manipulate>;

/** The library also works in browsers, on a canvas. */
export const pictureEditor: PictureEditor = {
  open: (uri) => ImageManipulator.manipulate(uri, largest) as unknown as ReturnType<PictureEditor['open']>,
  async save(context, { format, compress }) {
    const rendered = await (context as unknown as Context).renderAsync();
    try {
      const { uri, width, height } = await rendered.saveAsync({ format: formats[format], compress });
      return { uri, width, height };
    } finally {
      rendered.release();
    }
  },
};
