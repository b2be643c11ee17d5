import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { petsSlice } from '@/screens/home/pets/state/petsSlice';
import { useAsked } from '@/screens/home/components/useAsked';

const { actions, selectors } = petsSlice;

/** The person's pets, which mostly come with the home, and how the page stands while they don't. */
export function usePetList() {
  const dispatch = useAppDispatch();
  const pets = useAppSelector(selectors.getUserPets);
  const isThere = useAppSelector(selectors.hasPetList);
  const isLoading = useAppSelector(selectors.getIsLoadingPetData);
  const ask = () => {
    dispatch(actions.setPetDataLoading(true));
    dispatch(actions.retrievePetData());
  };
  return { pets, ...useAsked({ isThere, isLoading, ask }) };
}
