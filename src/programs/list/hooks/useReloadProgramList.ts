import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { programsSlice } from '../../state/programsSlice';

/** Reloads once the appliance's programs are known, and whenever another washing type is listed. */
export function useReloadProgramList(reload: () => void) {
  const hasPrograms = useAppSelector((state) => !!getStartProgram(state));
  const washingType = useAppSelector((state) => programsSlice.selectors.getAllProgramsFilters(state).washingType);
  const onChange = useEffectEvent(reload);
  useEffect(() => {
    if (hasPrograms) onChange();
  }, [hasPrograms, washingType]);
}
