import { useEffect, useRef, useState } from 'react';
import { Image } from 'react-native';
import { ImageManuipulatorService } from '@/_shared/kuv-ui/ImageManuipulatorService';
import { keepFile } from '@/_shared/kuv-ui/keepPicture';
import type { CapturedViewHandle, EditingContext, Size, Tone } from '@/platform/image/types';
import { pointsOf, WHOLE } from './cropArea';

const PLAIN: Tone = { brightness: 1, contrast: 1 };
const QUALITY = 0.9;

// Wrapped, as `getSize` doesn't return a promise in browsers.
const sizeOf = (uri: string) =>
  new Promise<Size>((resolve, reject) => Image.getSize(uri, (width, height) => resolve({ width, height }), reject));

/** The editing steps of a picture. The original file isn't changed. */
export function usePictureEditing(original: string) {
  const [uri, setUri] = useState(original);
  const [size, setSize] = useState<Size>();
  const [tone, setTone] = useState(PLAIN);
  const [area, setArea] = useState(WHOLE);
  const view = useRef<CapturedViewHandle>(null);

  useEffect(() => {
    sizeOf(uri).then(setSize, () => {});
  }, [uri]);

  async function drawn(picture: string, edit: (context: EditingContext) => EditingContext) {
    const service = ImageManuipulatorService.getInstance();
    return (await service.saveImage(edit(await service.manipulateImage(picture)), { compress: QUALITY })).uri;
  }
  async function redraw(edit: (context: EditingContext) => EditingContext) {
    const edited = await drawn(uri, edit);
    setArea(WHOLE);
    setUri(edited);
  }

  return {
    uri,
    size,
    tone,
    area,
    view,
    setArea,
    change: (changed: Partial<Tone>) => setTone({ ...tone, ...changed }),
    rotate: () => redraw((context) => context.rotate(90)),
    cut: async () => size && redraw((context) => context.crop(pointsOf(area, size))),
    /** Resolves with the URI of the edited picture, which is also cut to a frame that is in sight. */
    async finish(isFramed: boolean) {
      const isPlain = tone.brightness === 1 && tone.contrast === 1;
      const toned = isPlain ? uri : await keepFile(await view.current!.capture(), 'jpg');
      if (!isFramed || area === WHOLE) return toned;
      // Measured, as a toned picture may be smaller.
      const points = pointsOf(area, await sizeOf(toned));
      return drawn(toned, (context) => context.crop(points));
    },
  };
}
