import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { petsSlice } from '../state/petsSlice';

/** The open pet. A deleted pet is kept until its pages have been closed. */
export function usePetUnderEdit() {
  const stored = useAppSelector(petsSlice.selectors.getSelectedPetDetails);
  const [petData, setPetData] = useState(stored);
  if (stored && stored !== petData) setPetData(stored);
  return petData;
}
