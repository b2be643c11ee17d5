import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { programsSlice } from '../../state/programsSlice';

/** Calls `reload` once the appliance's programs are loaded, and when the listed washing type changes. */
export function useReloadProgramList(reload: () => void) {
  const hasPrograms = useAppSelector((state) => !!getStartProgram(state));
  const washingType = useAppSelector((state) => programsSlice.selectors.getAllProgramsFilters(state).washingType);
  const onChange = useEffectEvent(reload);
  useEffect(() => {
    if (hasPrograms) onChange();
  }, [hasPrograms, washingType]);
}
