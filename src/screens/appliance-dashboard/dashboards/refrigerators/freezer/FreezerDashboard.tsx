/*
 * Lays out a freezer's dashboard: header, notes, tabs, then either the timers or the card of one
 * zone, followed by the ice maker and the energy-saving box. The selected zone is held here,
 * changed through the header and used for the card, so both show the same one. A pressed row opens
 * a settings page or is passed to useZonePress, whose drawer is rendered at the end.
 */
import { useState } from 'react';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { ReachNotes } from '../../../components/ReachNotes';
import { useReach } from '../../../components/useReach';
import { useScrollToNews } from '../../../components/useScrollToNews';
import { DashboardContainer } from '../../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { canDrive } from '../../../model/reach';
import { OpenDoorNote } from '../dashboard/OpenDoorNote';
import { useInitRefrigeratorDashboard } from '../dashboard/useInitRefrigeratorDashboard';
import { useZonePress } from '../dashboard/useZonePress';
import { EcoBox } from '../eco/EcoBox';
import { IceMakerRow } from '../ice-maker/IceMakerRow';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import type { ZoneRow } from '../model/ZoneSection';
import { DashboardTabRow } from '../timers/DashboardTabRow';
import { DashboardTimers } from '../timers/DashboardTimers';
import { useDashboardTabs } from '../timers/useDashboardTabs';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';
import { ZoneCard } from '../zones/ZoneCard';
import { FreezerHeader } from './FreezerHeader';
import { selectedModeOf } from './model/freezerModes';
import { freezerSectionOf, zonesOfFreezer } from './model/freezerSections';

/**
 * Title keys for the two row types that can have a page of their own; pressRow checks the type
 * before looking one up.
 */
const pageTitles = { TEMPERATURE: 'OV.COMMON.GOAL_TEMPERATURE', MODE_SELECTION: 'REF.GENERAL.MODE_SELECTION' };

/** A freezer's dashboard with a single card. Without a connection it only shows the food. */
export function FreezerDashboard({ macAddress }: DashboardBodyProps) {
  const status = useRefrigeratorStatus();
  const reach = useReach(macAddress);
  const scrollView = useScrollToNews(macAddress);
  const { isLoading } = useInitRefrigeratorDashboard();
  const { onPress, drawer } = useZonePress();
  const tabs = useDashboardTabs(macAddress);
  // Holds only the person's choice; the zone in effect is worked out below on each render.
  const [chosen, setChosen] = useState<RefrigeratorZone>();

  const zones = zonesOfFreezer(status);
  // The first zone is used before any choice, and also if the chosen zone is no longer among the
  // freezer's zones. No effect is needed to reset the choice.
  const zone = zones.find((one) => one === chosen) ?? zones[0];
  const showsTimers = tabs.tab === 'TIMER';
  // A freezer that only shows its contents needs no description of its parameters. For the others
  // the note on programs stays until the command for setting parameters is known.
  const isDescribed = status.isContentsOnlyRef || status.setParametersCommand !== undefined;

  // Single-door and premium freezers set temperature and mode on a page. Their other rows, and all
  // rows of the remaining freezers, take the usual way through onPress.
  function pressRow(row: ZoneRow) {
    const { type } = row;
    const hasPages = status.isMonodoorFreezer || status.isPremium;
    if (!hasPages || (type !== 'TEMPERATURE' && type !== 'MODE_SELECTION')) return onPress(row);
    const headerTitle = translate(pageTitles[type]);
    // The page gets the zone in effect, not the chosen one, which may be undefined.
    NavigationService.navigate(Screen.SetApplianceParameters, { headerTitle, type, selectedZone: zone });
  }

  return (
    <DashboardContainer ref={scrollView}>
      <FreezerHeader
        zone={zone}
        onChangeZone={setChosen}
        reach={reach}
        isLoading={isLoading}
        showsTimers={showsTimers}
      />
      <ReachNotes macAddress={macAddress} reach={reach} />
      {canDrive(reach) && <OpenDoorNote />}
      {!isDescribed && <ProgramsNote macAddress={macAddress} />}
      <DashboardTabRow {...tabs} />
      {showsTimers ? (
        <DashboardTimers macAddress={macAddress} />
      ) : (
        <ZoneCard
          section={freezerSectionOf(status, zone)}
          selectedModes={{ [zone]: selectedModeOf(status) }}
          onPress={pressRow}
        />
      )}
      <IceMakerRow />
      <EcoBox />
      {drawer}
    </DashboardContainer>
  );
}
