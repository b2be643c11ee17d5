import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useAppSelector } from '@/app/core/hooks';
import { useParameter } from '@/appliances/hooks/useParameter';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { isDomesticWaterTank } from '../model/isDomesticWaterTank';
import { HeatPumpDashboard } from './HeatPumpDashboard';

const TankDashboard = lazyPart('TankDashboard', async () => (await import('../tank/TankDashboard')).TankDashboard);

/** Heat pumps that warm rooms, and those that only heat water. */
export function AwDashboard(props: DashboardBodyProps) {
  const attributes = useAppSelector(getMappedAttributes);
  const hasZone = useParameter('tempZ1', props.macAddress) !== undefined;
  // The attributes come with the model, a moment later than the status.
  const isTank = attributes.configSetup ? isDomesticWaterTank(attributes) : !hasZone;
  return isTank ? <TankDashboard {...props} /> : <HeatPumpDashboard {...props} />;
}
