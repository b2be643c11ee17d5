import { useImperativeHandle, useRef } from 'react';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { keepPicture } from '../../keepPicture';
import type { CameraHandle, CameraProps } from '@/platform/camera/types';

const Camera = lazyPart<CameraProps>('Camera', async () => (await import('@/platform/camera/Camera')).Camera);

/** The live preview. The pictures that it takes are stored with the person's own files. */
export function LiveCamera({ ref, ...props }: CameraProps) {
  const camera = useRef<CameraHandle>(null);
  useImperativeHandle(ref, () => ({
    async takePicture() {
      const taken = await camera.current?.takePicture();
      return taken && keepPicture(taken);
    },
  }));
  return <Camera ref={camera} {...props} />;
}
