/*
 * Selects the pet in the store before opening its profile, because the navigation itself carries
 * no id.
 */
import { NavigationService } from '@/app/core/NavigationService';
import type { AppThunk } from '@/app/core/storeHandle';
import { petsSlice } from '../state/petsSlice';

export const openPet =
  (petId: string): AppThunk =>
  (dispatch) => {
    dispatch(petsSlice.actions.setSelectedPet(petId));
    NavigationService.navigate('PetProfileScreen');
  };
