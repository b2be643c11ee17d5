import { useIsFocused } from '@react-navigation/native';
import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { petsSlice } from '../state/petsSlice';

const { actions, selectors } = petsSlice;

/** The person's pets, and the page's status until they are loaded. Usually they are loaded with the home. */
export function usePetList() {
  const dispatch = useAppDispatch();
  const pets = useAppSelector(selectors.getUserPets);
  const isThere = useAppSelector(selectors.hasPetList);
  const isLoading = useAppSelector(selectors.getIsLoadingPetData);
  const ask = () => {
    dispatch(actions.setPetDataLoading(true));
    dispatch(actions.retrievePetData());
  };
  // A tab stays mounted while another one is open.
  const renewWith = useIsFocused() || undefined;
  return { pets, ...useAsked({ isThere, isLoading, ask, renewWith }) };
}
