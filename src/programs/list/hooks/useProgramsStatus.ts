import { useAppSelector } from '@/app/core/hooks';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { useCatalogueStatus } from '@/screens/appliance-dashboard/components/useCatalogueStatus';
import { programsSlice } from '../../state/programsSlice';

/** The `PageFrame` props of a page that needs the list of programs, which is made of the appliance's catalogue. */
export function useProgramsStatus() {
  const catalogue = useCatalogueStatus();
  const isListed = useAppSelector((state) => programsSlice.selectors.getAllProgramsList(state).length > 0);
  const isBeingListed = useAppSelector((state) => Object.keys(getStartProgram(state) ?? {}).length > 0);
  return { ...catalogue, status: isListed ? undefined : isBeingListed ? 'loading' : catalogue.status } as const;
}
