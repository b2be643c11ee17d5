import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { PhotoScreen } from '../../laundry-features/PhotoScreen';
import { petsSlice } from '../state/petsSlice';

/** Takes a photo for the page below: for a new pet, or for the open pet's profile, which saves it. */
export function AddPetCameraScreen() {
  const dispatch = useAppDispatch();
  const { isForNewPet } = useKuvRoute<'AddPetCamera'>().params;
  function hand(photo: string) {
    if (!isForNewPet) dispatch(petsSlice.actions.setSelectedPetImage(photo));
    NavigationService.goBack();
    if (isForNewPet) NavigationService.setParams<'AddPet'>({ photo });
  }
  return (
    <PhotoScreen
      title={translate('PET.ADD_PET.ADD_PHOTO')}
      guide={{ overlayType: 'PET', centeredMessage: translate('PET.ADD_PET.HOLD_STILL') }}
      origin={{ originScreenCamera: true }}
      onPhoto={hand}
    />
  );
}
