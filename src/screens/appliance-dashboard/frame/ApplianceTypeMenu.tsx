import { useLayoutEffect, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { LazyEntryView } from '@/app/core/LazyEntryView';
import { getStore, type AppThunk } from '@/app/core/storeHandle';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { runWhenIdle } from '@/app/core/whenIdle';
import { claimFailure } from '@/appliances/claimFailure';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { commandProblemContent } from '@/appliances/model/commandProblems';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { hintsTipsSlice } from '@/screens/content/hints/state/hintsTipsSlice';
import { MoreDrawer } from '../menus/MoreDrawer';
import { useMenu } from '../menus/useMenu';
import { dashboardBodies } from '../model/dashboardBodies';
import { tabBarCompanions } from './model/framePoints';
import { shownTabs } from './model/shownTabs';
import type { DashboardSubject } from './state/dashboardSubject';
import { TabNavigator } from './TabNavigator';

/** The open tab may have requested them before. */
const askForHints = (): AppThunk => (dispatch, getState) => {
  if (hintsTipsSlice.selectors.getOutcome(getState(), 'categories') !== 'asked')
    dispatch(hintsTipsSlice.actions.retrieveHintsCategory(undefined));
};

/** The tab bar and drawer from the menu registered for the type. The body is shown without waiting for it. */
export function ApplianceTypeMenu({ subject }: { subject: DashboardSubject }) {
  const { menu, facts, isLoading } = useMenu(subject.menuType);
  const { params } = useKuvRoute<'ApplianceDashboardWithTab'>();
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);

  // Needed for the dot on the hints' tab, also after another appliance's page: a layout effect runs again then.
  const { dispatch } = facts;
  useLayoutEffect(() => {
    return subject.kind === 'appliance' ? runWhenIdle(() => dispatch(askForHints())) : undefined;
  }, [dispatch, subject.kind]);

  // Every appliance has at least the general body. A widget's page is a tab in its menu instead.
  const hasBody = subject.kind === 'appliance' || dashboardBodies.has(subject.menuType);
  const tabs = shownTabs(menu.tabs(facts), {
    hasBody,
    traits: [facts.appliance?.brand, facts.appliance?.series, facts.series],
  });
  if (isLoading && !hasBody) return null;

  // The power button is on every tab, but the note with the reason only on the first.
  const tellFailedSwitch = () => {
    const state = getStore().getState();
    const problemOf = (macAddress: string) => appliancesSlice.selectors.getCommandProblemOf(state, macAddress);
    const switched = getActiveApplianceGroup(state)?.appliances.filter(problemOf) ?? [subject.id];
    const untold = switched.filter(claimFailure);
    if (untold.length === 0) return;
    const problem = untold.map(problemOf).find((reason) => reason !== undefined && reason !== 'APPLIANCE_GONE');
    const text = problem ? commandProblemContent[problem].title : 'DASHBOARD_FRAME.NOT_SWITCHED';
    facts.toast(NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG, text, 'exclamation-circle');
  };

  return (
    <Box flex={1}>
      <TabNavigator
        data={tabs}
        asked={params}
        isLoading={isLoading}
        isRaised={menu.isRaised}
        isDrawerOpen={isDrawerOpen}
        setIsDrawerOpen={setIsDrawerOpen}
        onSwitchFailed={tellFailedSwitch}
      >
        <LazyEntryView point={tabBarCompanions} for={subject.menuType} props={{}} fallback={null} />
      </TabNavigator>
      <MoreDrawer menu={menu} facts={facts} visible={isDrawerOpen} onClose={() => setIsDrawerOpen(false)} />
    </Box>
  );
}
