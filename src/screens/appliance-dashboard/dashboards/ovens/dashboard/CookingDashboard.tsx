/*
 * Puts together the dashboard of an oven or a microwave inside the shared frame. The phase decides
 * whether the middle shows the running program or the programs to start, and the appliance type
 * decides between microwave tips and oven notices. Facts from the store add a note for a lost
 * probe and the popups for steam.
 */
import { useIsFocused } from '@react-navigation/native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useAppSelector } from '@/app/core/hooks';
import { LazyEntryView } from '@/app/core/LazyEntryView';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isMW } from '@/appliances/model/ApplianceType';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { MoreRows } from '../../../components/MoreRows';
import { Note } from '../../../components/Note';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { getHasSteam, getIsProbeLost } from '../state/ovenFacts';
import { CookingFrame } from './CookingFrame';
import { CookingHero } from './CookingHero';
import { CookingPrograms } from './CookingPrograms';
import { LightRow } from './LightRow';
import { cookingSections } from './model/cookingSections';
import { hasProgram } from './model/runningCommand';
import { OvenNotices, SteamModalsNotifications } from './OvenNotices';
import { RunningProgram } from './RunningProgram';

/**
 * The import runs inside the function, so this module doesn't itself pull in the tutorials when it
 * loads.
 */
const MicrowaveTips = lazyPart('MWTutorials', async () => (await import('../tutorials/MWTutorials')).MWTutorials);

/** Ovens and microwaves. */
export function CookingDashboard({ macAddress }: DashboardBodyProps) {
  const oven = useApplianceRecord();
  const phase = useAppSelector(activeApplianceStatus);
  const hasSteam = useAppSelector(getHasSteam);
  const isProbeLost = useAppSelector(getIsProbeLost);
  const isFocused = useIsFocused();
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render.
  if (!oven) return null;

  // The key on the frame makes React mount it anew when the address changes, so local state of one
  // appliance's dashboard isn't carried over to the next.
  const type = oven.applianceTypeName;
  return (
    <CookingFrame key={macAddress} macAddress={macAddress} hero={<CookingHero oven={oven} phase={phase} />}>
      {isProbeLost && <Note title="PROBE.CALL.DISCONNECTED_TITLE" description="PROBE.OVEN.DISCONNECTED" />}
      {hasProgram(phase) ? <RunningProgram oven={oven} phase={phase} /> : <CookingPrograms oven={oven} />}
      <LazyEntryView point={cookingSections} for={type} props={{}} fallback={null} />
      <LightRow />
      {/* No links to the general favourites and history: a start from there wouldn't check probe and door. */}
      <MoreRows appliance={oven} hasPrograms={false} />
      {isMW(type) ? isFocused && <MicrowaveTips isVisible /> : <OvenNotices />}
      {hasSteam && <SteamModalsNotifications />}
    </CookingFrame>
  );
}
