import { useEffect, useEffectEvent, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { StoredPet } from '@/screens/home/pets/model/getPetDataFromApiResult';
import { petsSlice } from '@/screens/home/pets/state/petsSlice';
import { usePetChange } from '../usePetChange';

const { actions, selectors } = petsSlice;

/** Whether the page has been scrolled. Only reset when it's back at the top. */
function useHeaderShadow() {
  const [headerWithShadow, setHeaderWithShadow] = useState(false);
  const onScrollAction = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    if (y > 0) setHeaderWithShadow(true);
    else if (y === 0) setHeaderWithShadow(false);
  };
  return { headerWithShadow, onScrollAction };
}

/** The open pet's profile. A new photo is saved immediately, and shown from then on. */
export function usePetProfile(pet: StoredPet) {
  const dispatch = useAppDispatch();
  const waitingPhoto = useAppSelector(selectors.getSelectedPetImage);
  const sentPhoto = useAppSelector((state) => selectors.getSentPhoto(state, pet.petId));
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const { submit, isSaving, hasFailed } = usePetChange(pet.petId);

  const save = useEffectEvent(() => {
    submit(actions.editPetData({ petData: pet, editPhoto: true }));
    if (isDemoMode) dispatch(actions.setSelectedPetImage(undefined));
  });
  useEffect(() => {
    if (waitingPhoto && !isSaving) save();
  }, [waitingPhoto, isSaving]);
  // Clears the photo on unmount, so that it isn't used for the next pet.
  useEffect(() => () => void dispatch(actions.setSelectedPetImage(undefined)), [dispatch]);

  return {
    ...useHeaderShadow(),
    currentPetImage: sentPhoto ?? pet.image,
    isSendingPhoto: !!sentPhoto,
    isSaving,
    hasFailed,
  };
}
