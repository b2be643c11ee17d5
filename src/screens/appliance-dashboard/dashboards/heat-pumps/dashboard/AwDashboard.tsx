import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { useConfigSetupChecker } from '../useConfigSetupChecker';
import { HeatPumpDashboard } from './HeatPumpDashboard';

const TankDashboard = lazyPart('TankDashboard', async () => (await import('../tank/TankDashboard')).TankDashboard);

/** Shows the dashboard for heating rooms, or the one for heat pumps that only heat water. */
export function AwDashboard(props: DashboardBodyProps) {
  return useConfigSetupChecker().isTank ? <TankDashboard {...props} /> : <HeatPumpDashboard {...props} />;
}
