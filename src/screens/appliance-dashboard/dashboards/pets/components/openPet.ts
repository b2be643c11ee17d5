import { NavigationService } from '@/app/core/NavigationService';
import type { AppThunk } from '@/app/core/storeHandle';
import { petsSlice } from '@/screens/home/pets/state/petsSlice';

export const openPet =
  (petId: string): AppThunk =>
  (dispatch) => {
    dispatch(petsSlice.actions.setSelectedPet(petId));
    NavigationService.navigate('PetProfileScreen');
  };
