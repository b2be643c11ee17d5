/*
 * Puts a cellar's status, notes on its reach and main switches above its wine pages, as children
 * that scroll with them. What can be operated depends on the reach, which is combined from the
 * kind of cellar and the state of its appliance. The wines themselves are left to CellarPages,
 * which gets its page from this dashboard's route.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { LazyEntryView } from '@/app/core/LazyEntryView';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { ReachNotes } from '../../../components/ReachNotes';
import { SettingsPanel } from '../../../components/SettingsPanel';
import { useReach } from '../../../components/useReach';
import { dashboardBannerOta } from '../../../frame/model/framePoints';
import { settingsOf } from '../../../model/applianceSettings';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { canDrive } from '../../../model/reach';
import { isConnectedCellar } from '../model/cellarKinds';
import { offQuestion } from '../model/offQuestion';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { WCStatusCard } from '../zones/WCStatusCard';
import { CellarPages } from './CellarPages';

/** Only these settings apply to the whole cellar. Temperatures are set per zone. */
const switches = new Set<string>(['onOffStatus', 'lightStatus']);

/** A cellar's dashboard, with its zones above its wines. */
export function WineCellarDashboard({ macAddress }: DashboardBodyProps) {
  const dispatch = useAppDispatch();
  const { tabView } = useKuvRoute<'ApplianceDashboard'>().params;
  const isConnected = useFromAppliance(isConnectedCellar, macAddress);
  const ownReach = useReach(macAddress);
  // A cellar that can't be connected has contents only, whatever the other hook says, and thus no
  // panel with switches. For a connected one the panel is displayed unless its own reach is also
  // CONTENTS_ONLY, and is disabled if that reach doesn't allow driving.
  const reach = isConnected ? ownReach : 'CONTENTS_ONLY';
  const commands = useAppSelector((state) => appliancesSlice.selectors.getCommandsOf(state, macAddress));

  // Requested once per mount, as neither request depends on the appliance.
  useEffect(() => {
    dispatch(utilsSlice.actions.getWCLastPrograms());
    dispatch(wineCellarSlice.actions.retrieveAllStaticData());
  }, [dispatch]);

  // With the address as the key, another cellar gets new pages, so that the search text, the
  // chosen wine and the scroll position aren't carried over.
  return (
    <CellarPages key={macAddress} tabView={tabView}>
      <LazyEntryView point={dashboardBannerOta} for={undefined} props={{}} fallback={null} />
      <WCStatusCard isStale={reach === 'STALE'} />
      <ReachNotes macAddress={macAddress} reach={reach} />
      {reach !== 'CONTENTS_ONLY' && (
        <SettingsPanel
          settings={settingsOf(commands).filter(({ name }) => switches.has(name))}
          offQuestions={{ onOffStatus: offQuestion }}
          isDisabled={!canDrive(reach)}
        />
      )}
    </CellarPages>
  );
}
