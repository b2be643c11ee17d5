import { useRef, useState } from 'react';
import { pickPicture } from '@/_shared/kuv-ui/pickPicture';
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

const shrunk: PreparePicture = (picture) => shrinkPicture(picture);

/**
 * The state of one picture from the camera or the gallery, scaled down. Pass the result to `SharedCameraScreen` and its
 * controls.
 */
export function useSnapshot(prepare = shrunk) {
  const dispatch = useAppDispatch();
  const cameraRef = useRef<CameraHandle>(null);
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

  return {
    photo,
    clear: () => setPhoto(''),
    camera: { cameraRef, photo, typeFlash, indexTypeFlash, showCamera: !photo },
    controls: {
      pictureLoaded: !!photo,
      capturePhoto: () => void keep(cameraRef.current?.takePicture()),
      onClickGallery: () => void keep(pickPicture(), true),
      onCancelPhoto: () => setPhoto(''),
      SvgElement: typeFlash[indexTypeFlash]!.svg,
      onClickFlash: () => setIndexTypeFlash((indexTypeFlash + 1) % typeFlash.length),
    },
  };
}
