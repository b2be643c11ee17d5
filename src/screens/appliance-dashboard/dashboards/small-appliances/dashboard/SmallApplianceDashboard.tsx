/*
 * Puts together the hero with its controls, the programs to start and some further rows. The
 * programs are left out while the appliance has one already. The frame has the address as its key,
 * so another appliance begins with fresh local state.
 */
import { useAppSelector } from '@/app/core/hooks';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useReportedPhase } from '@/appliances/hooks/useReportedPhase';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { MoreRows } from '../../../components/MoreRows';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { CookingFrame } from '../../ovens/dashboard/CookingFrame';
import { hasSmallProgram, isKnownSmall } from './model/smallAppliances';
import { SmallApplianceHero } from './SmallApplianceHero';
import { SmallAppliancePrograms } from './SmallAppliancePrograms';

/** The dashboard of a kettle or a blender. Their differences are in `smallAppliances`. */
export function SmallApplianceDashboard({ macAddress }: DashboardBodyProps) {
  const appliance = useApplianceRecord();
  const phase = useAppSelector(activeApplianceStatus);
  // Only decides whether the programs are shown. The hero gets `phase` and derives the reported
  // one itself.
  const reported = useReportedPhase(phase, macAddress);
  const type = appliance?.applianceTypeName;
  // Also narrows the type for the calls below. An appliance of any other type gets an empty
  // dashboard.
  if (!appliance || !isKnownSmall(type)) return null;
  return (
    <CookingFrame
      key={macAddress}
      macAddress={macAddress}
      hero={<SmallApplianceHero macAddress={macAddress} type={type} phase={phase} />}
    >
      {!hasSmallProgram(type, reported) && <SmallAppliancePrograms macAddress={macAddress} type={type} />}
      <MoreRows appliance={appliance} hasPrograms />
    </CookingFrame>
  );
}
