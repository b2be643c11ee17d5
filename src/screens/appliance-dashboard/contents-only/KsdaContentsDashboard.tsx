/*
 * Fills the contents frame with the next maintenances, then recipes, then hints. One route serves
 * twice: the maintenance link leads there, and the availability check for the appliance's type is
 * asked about it.
 */
import { useAppSelector } from '@/app/core/hooks';
import { Screen } from '@/app/core/Screen';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { KsdaRecipesCarousel } from '../dashboards/cooking/lists/carousels/KsdaRecipesCarousel';
import { ksdaApplianceFeatureNotAvaible } from '../dashboards/small-appliances/model/ksdaApplianceFeatureNotAvaible';
import { ContentsFrame } from './components/ContentsFrame';
import { HintsCarousel } from './components/HintsCarousel';
import { NextMaintenances } from './components/NextMaintenances';

/**
 * A fragment adds no view, so both carousels are laid out like direct children of the frame.
 */
const KsdaDashboardOnlyContent = () => (
  <>
    <KsdaRecipesCarousel />
    <HintsCarousel />
  </>
);

/** For a small kitchen appliance without a connection. */
export function KsdaContentsDashboard() {
  const type = useAppSelector(getActiveApplianceType);
  const route = Screen.Maintenance;
  return (
    <ContentsFrame>
      <NextMaintenances route={route} isUnavailable={ksdaApplianceFeatureNotAvaible(type, { path: route })} />
      <KsdaDashboardOnlyContent />
    </ContentsFrame>
  );
}
