/*
 * Puts together a hob's main page from the drawing with its status, the notes, the tabs and the
 * cards. The store tells whether something is cooking, which decides the tabs on offer and the one
 * selected. Cards and coils share one set of press handlers, which open pages or the start drawer
 * kept here. The history of commands is loaded again when the cooking zones change, after a start
 * that was taken up, and when the person retries.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { ReachNotes } from '../../../components/ReachNotes';
import { useReach } from '../../../components/useReach';
import { useScrollToNews } from '../../../components/useScrollToNews';
import { DashboardContainer } from '../../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { portionsOf } from '../model/HobProgram';
import { commandRunningHobFunc } from '../model/runningCommands';
import { useStartDrawer } from '../start/useStartDrawer';
import { getCookings } from '../state/hobFacts';
import { useHob } from '../state/useHob';
import { HOBTutorials, TutorialsType } from '../tutorials/HOBTutorials';
import { CookingCards } from './CookingCards';
import { HobHero } from './HobHero';
import { LastCards } from './LastCards';
import { useCardActions } from './useCardActions';
import { useStartNotice } from './useStartNotice';

/**
 * Each value is both the tab's id and the key of its label.
 */
const HobDashboardTab = { COOKING: 'IH.TABS.IN_COOKING', LAST: 'IH.TABS.LAST', PROGRAMS: 'IH.TABS.PROGRAMS' } as const;
type HobDashboardTab = (typeof HobDashboardTab)[keyof typeof HobDashboardTab];
const { COOKING, LAST, PROGRAMS } = HobDashboardTab;

export function HobDashboard({ macAddress }: DashboardBodyProps) {
  const dispatch = useAppDispatch();
  const { programs } = useHob();
  const reach = useReach(macAddress);
  const isFocused = useIsFocused();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const isRunning = useFromAppliance((hob) =>
    commandRunningHobFunc(hob?.lastShadow?.parameters, hob?.connectionStatus),
  );
  // Both must hold: a cooking in the store, and a hob that counts as running by its last report
  // and connection. Otherwise the cooking tab is left out.
  const isCooking = useAppSelector((state) => getCookings(state).length > 0) && isRunning;
  // True if at least one cooking has a recipe while its command gives no portions.
  const lacksPhases = useAppSelector((state) =>
    getCookings(state).some(({ recipe, command }) => recipe && !portionsOf(command)),
  );
  const scrollView = useScrollToNews(macAddress);

  // Keeps the person's choice even while nothing cooks. If it's COOKING and nothing cooks, LAST is
  // shown, and the page moves to COOKING by itself once a cooking begins. PROGRAMS is never
  // stored, as pressing it opens another page.
  const [chosenTab, setChosenTab] = useState<HobDashboardTab>(COOKING);
  const tabSelected = isCooking ? chosenTab : LAST;
  const { open, drawer } = useStartDrawer({ context: { originScreen: AnalyticsScreen.APPLIANCE_DASHBOARD } });
  // The flag follows the visible tab, so a coil pressed while LAST is shown also passes false to
  // the detail page.
  const actions = useCardActions(tabSelected === COOKING, open);

  const loadHistory = () => void dispatch(appliancesSlice.actions.retrieveLastCommands({ macAddress }));
  // It alone names a guided dish, and another phone may have started the one that cooks now.
  const zones = useAppSelector((state) =>
    getCookings(state)
      .map(({ coil }) => coil)
      .join(),
  );
  // Coils 1 and 3 give a key that ends in "1,3". As a string the zones compare by value, while a
  // new array would differ at each selection.
  useKeptFresh(loadHistory, `${macAddress} ${zones}`);
  // Focus is a dependency too, so a request held back behind another page is made on return.
  useEffect(() => {
    // Only while focused: the response could replace the phases that another page is about to start.
    if (lacksPhases && isFocused) dispatch(hobsSlice.actions.retrieveCoilConfig({}));
  }, [lacksPhases, isFocused, dispatch]);
  // Brings the new cooking to the front even if the person had chosen LAST. If the hob doesn't
  // report it yet, the choice takes effect when it does.
  useStartNotice(macAddress, () => {
    setChosenTab(COOKING);
    loadHistory();
  });

  return (
    <DashboardContainer ref={scrollView} style={{ gap: 12 }}>
      <HobHero reach={reach} onCoilPressed={actions.pressCoil} />
      <ReachNotes macAddress={macAddress} reach={reach} />
      {!programs && <ProgramsNote macAddress={macAddress} />}
      <TabBar
        tabs={[...(isCooking ? [COOKING] : []), LAST, PROGRAMS].map((id) => ({
          id,
          label: translate(id),
          testID: id === PROGRAMS ? 'Programs' : undefined,
        }))}
        selected={tabSelected}
        onSelect={(tab) =>
          tab === PROGRAMS ? NavigationService.navigate(Screen.HobPrograms, { isDemoMode }) : setChosenTab(tab)
        }
      />
      {tabSelected === COOKING ? <CookingCards {...actions} /> : <LastCards {...actions} onRetry={loadHistory} />}
      {drawer}
      <HOBTutorials type={TutorialsType.DASHBOARD} isVisible={isFocused} />
    </DashboardContainer>
  );
}
