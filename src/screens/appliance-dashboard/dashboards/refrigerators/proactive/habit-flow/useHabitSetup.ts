import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import type { HabitProfile, SuperMarketPlace } from '@/services/model/records/HabitProfile';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { toggled } from '../model/proactiveTemperatureUtils';
import { ProfileHabitStep } from '../model/routes';
import { weekOf } from '../model/shoppingDays';

/** The setup's step, and the saved profile with the person's changes. They outlast the prompt for the location. */
export function useHabitSetup() {
  const saved = useAppSelector(refrigeratorSlice.selectors.habitProfileInfo);
  const [changes, setChanges] = useState<Partial<HabitProfile>>({});
  const [step, setStep] = useState<number>(ProfileHabitStep.question_where);
  const profile = {
    ...saved,
    // The first setup switches the mode on.
    enabled: saved.enabled || saved.shoppingPlaces.length === 0,
    shoppingDays: weekOf(saved.shoppingDays),
    ...changes,
  };
  const change = (changed: Partial<HabitProfile>) => setChanges((before) => ({ ...before, ...changed }));
  // The map and the search keep the function that they were opened with.
  const toggle = (place: SuperMarketPlace) =>
    setChanges((before) => ({
      ...before,
      shoppingPlaces: toggled(before.shoppingPlaces ?? saved.shoppingPlaces, place),
    }));
  return { profile, change, toggle, step, setStep };
}
