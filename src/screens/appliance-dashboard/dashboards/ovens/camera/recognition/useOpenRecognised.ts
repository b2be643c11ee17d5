import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { ovenCameraSlice } from '../state/ovenCameraSlice';

/**
 * Opens the settings for a recipe, or without one those for the current cluster's standard program. The selection of a
 * probe is reset.
 */
export function useOpenRecognised() {
  const dispatch = useAppDispatch();
  return (idRef?: string) => {
    dispatch(ovenCameraSlice.actions.setTolvitasteWithProbe(false));
    NavigationService.navigate('TolvitasteProgramDetails', idRef ? { idRef } : { isGenericProgram: true });
  };
}
