import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { ovenCameraSlice } from '../state/ovenCameraSlice';

/** Opens the settings of a recipe, or without one those of the current cluster's plain program. Both begin without a probe. */
export function useOpenRecognised() {
  const dispatch = useAppDispatch();
  return (idRef?: string) => {
    dispatch(ovenCameraSlice.actions.setTolvitasteWithProbe(false));
    NavigationService.navigate('TolvitasteProgramDetails', idRef ? { idRef } : { isGenericProgram: true });
  };
}
