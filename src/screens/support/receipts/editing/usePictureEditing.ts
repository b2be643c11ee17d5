import { useEffect, useRef, useState } from 'react';
import { Image } from 'react-native';
import { ImageManuipulatorService } from '@/_shared/kuv-ui/ImageManuipulatorService';
import { keepPicture } from '@/_shared/kuv-ui/keepPicture';
import { shrinkPicture } from '@/_shared/kuv-ui/shrinkPicture';
import type { CapturedViewHandle, EditingContext, Tone } from '@/platform/image/types';
import { LONGEST_SIDE } from '../model/photoSize';
import { pointsOf, WHOLE } from './cropArea';

const PLAIN: Tone = { brightness: 1, contrast: 1 };
const QUALITY = 0.9;

interface Size {
  width: number;
  height: number;
}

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

  async function redraw(edit: (context: EditingContext) => EditingContext) {
    const service = ImageManuipulatorService.getInstance();
    const edited = await service.saveImage(edit(await service.manipulateImage(uri)), { compress: QUALITY });
    setArea(WHOLE);
    setUri(edited.uri);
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
    /** Resolves with the URI of the edited picture. */
    async finish() {
      if (tone.brightness === 1 && tone.contrast === 1) return uri;
      const toned = await keepPicture({ uri: await view.current!.capture(), width: 0, height: 0 });
      const options = { longest: LONGEST_SIDE, compress: QUALITY };
      return (await shrinkPicture({ ...toned, ...(await sizeOf(toned.uri)) }, options)).uri;
    },
  };
}
