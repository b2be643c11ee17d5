import { useRef, useState } from 'react';
import { pickPicture } from '@/_shared/kuv-ui/pickPicture';
import { promiseWithTimeout } from '@/app/core/promiseWithTimeout';
import { shrinkPicture } from '../../shrinkPicture';
import { useAppDispatch } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { CameraHandle } from '@/platform/camera/types';
import type { Picture } from '@/platform/image/types';
import { typeFlash } from './typeFlash';

/** Converts a picture to the form that a feature needs. If that's another file, the original is deleted. */
export type PreparePicture = (picture: Picture, isFromLibrary: boolean) => Promise<Picture>;

/** Android never answers some presses: those before the camera is ready, and when another page covers it meanwhile. */
const ANSWER_MS = 5000;

const shrunk: PreparePicture = (picture) => shrinkPicture(picture);

/**
 * The state of one picture from the camera or the gallery, scaled down. Pass the result to `SharedCameraScreen` and its
 * controls.
 */
export function useSnapshot(prepare = shrunk) {
  const dispatch = useAppDispatch();
  const cameraRef = useRef<CameraHandle>(null);
  const isShooting = useRef(false);
  const [photo, setPhoto] = useState('');
  const [indexTypeFlash, setIndexTypeFlash] = useState(0);

  const keep = async (source: Promise<Picture | undefined> | undefined, isFromLibrary = false) => {
    try {
      const picture = await source;
      if (!picture) return;
      const { uri } = await prepare(picture, isFromLibrary);
      setPhoto(uri);
      if (uri !== picture.uri) await FileSystemService.getInstance().deleteFile(picture.uri);
    } catch (error) {
      logger.warn('Error resizing image: ', error);
      dispatch(appliancesSlice.actions.setHttpError(true));
    }
  };

  const shoot = async () => {
    if (isShooting.current) return;
    isShooting.current = true;
    const shot = cameraRef.current?.takePicture().catch((error: unknown) => {
      // Without it the person has left, and waits for no photo.
      if (cameraRef.current) throw error;
      return undefined;
    });
    await promiseWithTimeout(keep(shot), ANSWER_MS);
    isShooting.current = false;
  };

  return {
    photo,
    clear: () => setPhoto(''),
    camera: { cameraRef, photo, typeFlash, indexTypeFlash, showCamera: !photo },
    controls: {
      pictureLoaded: !!photo,
      capturePhoto: () => void shoot(),
      onClickGallery: () => void keep(pickPicture(), true),
      onCancelPhoto: () => setPhoto(''),
      SvgElement: typeFlash[indexTypeFlash]!.svg,
      onClickFlash: () => setIndexTypeFlash((indexTypeFlash + 1) % typeFlash.length),
    },
  };
}
