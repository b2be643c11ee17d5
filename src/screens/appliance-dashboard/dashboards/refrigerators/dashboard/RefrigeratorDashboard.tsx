/*
 * Puts together the dashboard's header, notes, tabs, zone cards and further sections for one
 * appliance. The selected zone lives here because two parts change it: the switch in the header
 * and a press on a card. Status, commands and reach come from hooks, and they decide which
 * sections are drawn. Zone cards and timers take turns, depending on the current tab.
 */
import { useState } from 'react';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { ReachNotes } from '../../../components/ReachNotes';
import { useReach } from '../../../components/useReach';
import { useScrollToNews } from '../../../components/useScrollToNews';
import { DashboardContainer } from '../../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { canDrive } from '../../../model/reach';
import { EcoBox } from '../eco/EcoBox';
import { IceMakerRow } from '../ice-maker/IceMakerRow';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import { ProactivePrompt } from '../proactive/ProactivePrompt';
import { ActiveProfile } from '../profiles/components/ActiveProfile';
import { offersQuickSet } from '../quick-set/model/quickSetList';
import { QuickSetSection } from '../quick-set/QuickSetSection';
import { DashboardTabRow } from '../timers/DashboardTabRow';
import { DashboardTimers } from '../timers/DashboardTimers';
import { useDashboardTabs } from '../timers/useDashboardTabs';
import { useRefrigeratorCommands } from '../zones/useRefrigeratorCommands';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';
import { ZoneCard } from '../zones/ZoneCard';
import { OpenDoorNote } from './OpenDoorNote';
import { RefrigeratorHeader } from './RefrigeratorHeader';
import { useFilterToast } from './useFilterToast';
import { useInitRefrigeratorDashboard } from './useInitRefrigeratorDashboard';
import { useZonePress } from './useZonePress';

/** A refrigerator's dashboard with a card for each zone. Without a connection the cards only show the food. */
export function RefrigeratorDashboard({ macAddress }: DashboardBodyProps) {
  const status = useRefrigeratorStatus();
  const { isContentsOnlyRef, setParametersCommand } = status;
  const sections = useRefrigeratorCommands();
  const reach = useReach(macAddress);
  const scrollView = useScrollToNews(macAddress);
  const { isLoading } = useInitRefrigeratorDashboard();
  // The press handler and the drawer belong together: the drawer must be rendered below for a
  // press to show anything in it.
  const { onPress, drawer } = useZonePress();
  const tabs = useDashboardTabs(macAddress);
  // Undefined until the user selects a zone. It holds the wish, not the zone shown, which is
  // derived below.
  const [chosen, setChosen] = useState<RefrigeratorZone>();
  useFilterToast();

  // A selection counts only while its section exists. With the sections fridge and freezer, a
  // choice of "freezer" is kept; if that section goes away, the first one is used, here "fridge".
  // Without sections the result is "fridge", so the header has a zone in any case.
  const zone = (sections.find((section) => section.zone === chosen) ?? sections[0])?.zone ?? 'fridge';
  // An appliance that only shows its contents needs no command for setting parameters, so the lack
  // of one calls for the note about programs only on the others.
  const isDescribed = isContentsOnlyRef || setParametersCommand !== undefined;

  // The key on the quick-set section makes React build it anew for another appliance, so its local
  // state isn't carried over. The proactive prompt is left out for upright and premium models as
  // well as for those that only show contents.
  return (
    <DashboardContainer ref={scrollView}>
      <RefrigeratorHeader
        sections={sections}
        zone={zone}
        onChangeZone={setChosen}
        reach={reach}
        isLoading={isLoading}
      />
      <ReachNotes macAddress={macAddress} reach={reach} />
      {canDrive(reach) && <OpenDoorNote />}
      {!isDescribed && <ProgramsNote macAddress={macAddress} />}
      {tabs.count > 0 && <DashboardTabRow {...tabs} />}
      {tabs.tab === 'TIMER' && <DashboardTimers macAddress={macAddress} />}
      {tabs.tab === 'ZONE' &&
        sections.map((section) => (
          <ZoneCard
            key={section.zone}
            section={section}
            onPress={(row, event) => {
              // Selects the pressed zone, so that the header shows the same zone as the card.
              setChosen(row.zone);
              onPress(row, event);
            }}
          />
        ))}
      {!isContentsOnlyRef && <ActiveProfile />}
      {offersQuickSet(status) && <QuickSetSection key={macAddress} macAddress={macAddress} />}
      <IceMakerRow />
      {!isContentsOnlyRef && !status.isUpright && !status.isPremium && <ProactivePrompt />}
      <EcoBox />
      {drawer}
    </DashboardContainer>
  );
}
