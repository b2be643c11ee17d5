import { useCatalogueStatus } from '../../components/useCatalogueStatus';
import { useHob } from './state/useHob';

/** For a page that shows nothing without the hob's programs. */
export function useProgramsStatus() {
  const catalogue = useCatalogueStatus();
  return useHob().programs ? undefined : catalogue;
}
