import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { petsSlice } from '@/screens/home/pets/state/petsSlice';

/** The open pet. One that is being deleted stays until its pages have been left. */
export function usePetUnderEdit() {
  const stored = useAppSelector(petsSlice.selectors.getSelectedPetDetails);
  const [petData, setPetData] = useState(stored);
  if (stored && stored !== petData) setPetData(stored);
  return petData;
}
