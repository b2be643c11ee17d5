import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { Screen } from '@/app/core/Screen';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { StoredPet } from '../model/getPetDataFromApiResult';
import { petsSlice } from '../state/petsSlice';
import { openPetTab } from '../components/openPetTab';
import { usePetChange } from '../components/usePetChange';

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

/** Closes the profile of a pet that has been deleted, for example while the person has returned here from its editor. */
function useCloseWhenDeleted() {
  const isFocused = useIsFocused();
  // After a sign-out there is no list at all.
  const isDeleted = useAppSelector((state) => selectors.hasPetList(state) && !selectors.getSelectedPetDetails(state));
  useEffect(() => {
    if (isFocused && isDeleted) openPetTab(Screen.PetDashboard);
  }, [isFocused, isDeleted]);
}

/** The open pet's profile. A new photo is saved immediately. */
export function usePetProfile(pet: StoredPet) {
  const dispatch = useAppDispatch();
  const waitingPhoto = useAppSelector(selectors.getSelectedPetImage);
  const sentPhoto = useAppSelector((state) => selectors.getSentPhoto(state, pet.petId));
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const { submit, isSaving, outcome } = usePetChange(pet.petId);

  const sendPhoto = () => submit(actions.editPetData({ petData: pet, editPhoto: true }));
  const save = useEffectEvent(() => {
    sendPhoto();
    if (isDemoMode) dispatch(actions.setSelectedPetImage(undefined));
  });
  useEffect(() => {
    if (waitingPhoto && !isSaving) save();
  }, [waitingPhoto, isSaving]);
  // Clears the photo on unmount, so that it isn't used for the next pet.
  useEffect(() => () => void dispatch(actions.setSelectedPetImage(undefined)), [dispatch]);

  useCloseWhenDeleted();

  return {
    ...useHeaderShadow(),
    currentPetImage: (isSaving && sentPhoto) || pet.image,
    isSendingPhoto: isSaving && !!sentPhoto,
    isSaving,
    /** Sends the new photo again. Undefined if it hasn't failed. */
    resendPhoto: !isSaving && sentPhoto ? sendPhoto : undefined,
    /** Of a photo that was sent before this page was opened, nobody knows. */
    photoOutcome: outcome ?? null,
  };
}
