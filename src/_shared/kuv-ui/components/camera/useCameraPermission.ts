import { useEffect } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { usePermission } from '@/app/frame/permissions/usePermission';
import { utilsSlice } from '@/services/state/utilsSlice';

/** The camera's permission as it is now, also after a visit to the settings. Other screens read it from the store. */
export function useCameraPermission() {
  const dispatch = useAppDispatch();
  const { state: cameraPermission, ask: checkCameraPermissions } = usePermission('camera');
  useEffect(() => {
    if (cameraPermission) dispatch(utilsSlice.actions.setCameraPermission(cameraPermission));
  }, [cameraPermission, dispatch]);
  const openAppSettings = () => void dispatch(utilsSlice.actions.openSettings());
  return { cameraPermission, checkCameraPermissions, openAppSettings };
}
