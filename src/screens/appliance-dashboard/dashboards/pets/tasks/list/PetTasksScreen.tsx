/*
 * Shows the pets' tasks by day, with a control for switching between the coming and the past ones.
 * Pets, tasks and history each have their own status: the first two can replace the whole page,
 * while that of the history appears below the list and only in the past view. Without pets, a hint
 * to add one takes the place of the list. Outside the tab, PetTasks isn't rendered at all, so its
 * hooks don't run there.
 */
import { use, useState } from 'react';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Box } from '@/_shared/design-system/components/Box';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { InTabContext } from '@/_shared/design-system/components/page/InTabContext';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { Typography } from '@/_shared/design-system/components/Typography';
import { isoDay } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { WidgetTypeName } from '@/app/frame/widgets/model/widgetCatalogue';
import { PetCampaignScreen } from '@/screens/content/campaigns/model/campaignEnums';
import { StaleWhileOffline } from '../../../../components/StaleWhileOffline';
import { IntoFrameScreen } from '../../../../frame/IntoFrameScreen';
import { EmptyStateDashboardNoPet } from '../../components/EmptyStateDashboardNoPet';
import { usePetList } from '../../components/usePetList';
import { PromoBanners } from '../../promotions/PromoBanners';
import { comingDays, pastDays } from '../model/taskList';
import { useTaskHistory, useTaskList } from '../useTaskList';
import { addTask, PetTasksHeader } from './PetTasksHeader';
import { TaskDays } from './TaskDays';

/**
 * Both the segments and the type below are derived from this list. Another view would also need
 * its own case wherever the code compares with one of these values, as the rest is treated as the
 * other view.
 */
const views = [
  { value: 'coming', label: 'PET.TASKS.COMING' },
  { value: 'past', label: 'PET.TASKS.PAST' },
] as const;
type View = (typeof views)[number]['value'];

function PetTasks() {
  // The status and onRetry of the three sources stay in separate objects, as their names are the
  // same.
  const { pets, ...petList } = usePetList();
  const { tasks, pull, ...taskList } = useTaskList();
  const { history, ...past } = useTaskHistory();
  const [view, setView] = useState<View>('coming');
  const today = useNow(isoDay);
  // Both functions return days with their tasks, so TaskDays can draw either result and only needs
  // arePast to tell them apart.
  const days = view === 'coming' ? comingDays(tasks, today) : pastDays(history);
  // Status and onRetry are taken from the same source, so that a retry concerns the problem on
  // display. If both lists have a status, that of the pets comes first.
  const { status, onRetry } = petList.status ? petList : taskList;
  // This has to precede the check for pets, or a list that is empty because it hasn't been loaded
  // would be shown as having no pets.
  if (status) return <PageFrame title={translate('PET.DASHBOARD_MENU.TASKS')} status={status} onRetry={onRetry} />;
  if (pets.length === 0) {
    return (
      <PageFrame {...pull}>
        <PetTasksHeader pets={pets} />
        <StaleWhileOffline />
        <EmptyStateDashboardNoPet />
        <Typography variant="body_md_regular" textAlign="center">
          {translate('PET.ADD_PET.FOR_TASK')}
        </Typography>
      </PageFrame>
    );
  }
  // The frame doesn't scroll, because the list in TaskDays does, and a scrolling parent would keep
  // it from rendering only the rows near the visible ones. The header, the footer and pulling to
  // refresh are therefore handed to the list. In the past view the empty state is held back while
  // the history has a status, so that it doesn't claim there are no tasks too early.
  return (
    <PageFrame isScrollable={false} isWide>
      <TaskDays
        days={days}
        arePast={view === 'past'}
        pets={pets}
        today={today}
        all={[...tasks, ...history]}
        onRefresh={pull.onRefresh}
        refreshing={pull.isRefreshing}
        ListHeaderComponent={
          <Box gap={24} paddingBottom={8}>
            <PetTasksHeader pets={pets} />
            <StaleWhileOffline />
            <SegmentedControl
              segments={views.map(({ value, label }) => ({ value, label: translate(label) }))}
              value={view}
              onChange={setView}
              accessibilityLabel={translate('PET.TASKS.WHICH')}
            />
          </Box>
        }
        ListFooterComponent={
          <Box gap={24} paddingTop={16}>
            {view === 'past' && past.status && <PageStatus status={past.status} onRetry={past.onRetry} />}
            {days.length === 0 && !(view === 'past' && past.status) && (
              <EmptyState
                illustrationName="NO_SCHEDULES"
                title={translate(view === 'coming' ? 'PET.TASKS.NOTHING' : 'PET.TASKS.NOTHING_PAST')}
                description={translate(view === 'coming' ? 'PET.TASKS.NOTHING_TEXT' : 'PET.TASKS.NOTHING_PAST_TEXT')}
                button={view === 'coming' ? { label: translate('PET.TASKS.ADD'), onPress: addTask } : undefined}
              />
            )}
            <PromoBanners screen={PetCampaignScreen.PET_TASKS} />
          </Box>
        }
      />
    </PageFrame>
  );
}

/**
 * Being outside the component, it's the same object on each render.
 */
const petFrame = { activeWidgetId: WidgetTypeName.PET };

/** The pets' third tab. If it's opened from outside, the frame with the tabs is opened first. */
export const PetTasksScreen = () => (use(InTabContext) ? <PetTasks /> : <IntoFrameScreen subject={petFrame} />);
