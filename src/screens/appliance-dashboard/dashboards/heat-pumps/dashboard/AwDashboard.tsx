import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useAppSelector } from '@/app/core/hooks';
import { useParameter } from '@/appliances/hooks/useParameter';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { isDomesticWaterTank } from '@/appliances/model/isDomesticWaterTank';
import { HeatPumpDashboard } from './HeatPumpDashboard';

const TankDashboard = lazyPart('TankDashboard', async () => (await import('../tank/TankDashboard')).TankDashboard);

/** Shows the dashboard for heating rooms, or the one for heat pumps that only heat water. */
export function AwDashboard(props: DashboardBodyProps) {
  const attributes = useAppSelector(getMappedAttributes);
  const hasZone = useParameter('tempZ1', props.macAddress) !== undefined;
  // The model's attributes are loaded after the status. Until then, the decision depends on whether there is a zone.
  const isTank = attributes.configSetup ? isDomesticWaterTank(attributes) : !hasZone;
  return isTank ? <TankDashboard {...props} /> : <HeatPumpDashboard {...props} />;
}
