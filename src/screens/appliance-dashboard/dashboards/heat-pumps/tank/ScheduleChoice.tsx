/*
 * Lets the user pick the hot water schedule that should run, start it, stop the active one or add
 * another. Picking a row only changes local state; the button then submits the change, and the
 * schedules that rival the chosen one are left afterwards. The two steps have separate outcomes,
 * so each has its own note. The list, the active schedule and the page's status come from the
 * caller.
 */
import { useState } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import type { WeeklySchedule } from '@/services/model/records/heatPump';
import { rivalsOf } from '../schedules/model/scheduledRooms';
import { useLeaving } from '../schedules/useLeaving';
import { airToWaterSlice } from '../state/airToWaterSlice';
import type { useTankSchedules } from './useTankSchedules';

const add = () => NavigationService.navigate(Screen.AddThermostatSchedule, { isWaterTank: true });

interface Props extends ReturnType<typeof useTankSchedules> {
  /** Shows the schedule's slots. */
  onShow: (SK: string | undefined) => void;
}

/** Selects the one hot water schedule that runs. If several do, for whatever reason, any of them can be selected. */
export function ScheduleChoice({ schedules, active, page, onShow }: Props) {
  // Follows the change to the schedule itself. Leaving the rivals is followed separately below,
  // and the button shows as loading while either is saving.
  const { submit, isSaving, outcome } = useScheduleChange();
  const leaving = useLeaving();
  // Undefined until a row is pressed, so that the selection follows the active schedule until
  // then.
  const [chosenKey, setChosenKey] = useState<string>();
  // The pressed row comes first, then the active schedule, then a sole schedule. With two
  // schedules and none active, nothing is selected and the button asks for a choice; with one, it
  // is selected at once. A key that no longer matches a schedule falls through in the same way.
  const chosen =
    schedules.find(({ SK }) => SK === chosenKey) ?? active ?? (schedules.length === 1 ? schedules[0] : undefined);
  // The schedules that have to give way to the chosen one. The room list is empty because this is
  // about the tank.
  const rivals = chosen ? rivalsOf(chosen, [], schedules) : [];
  // A failed leave is worth telling only while more than one schedule still runs. If 2 run, the
  // note can show; once the other has been switched off by hand, the count is 1 and the old
  // failure is hidden.
  const isShared = schedules.filter(({ active: isRunning }) => isRunning).length > 1;
  // Using the chosen schedule makes a difference if it is off, or if it is on but has rivals. The
  // second case keeps the button enabled when several run, so that pressing it can leave just one.
  const isNews = !!chosen && (!chosen.active || rivals.length > 0);
  // Serves both starting and stopping. The follow-up is handed to `submit` as a callback instead
  // of running beside the change.
  const change = ({ SK, macAddress }: WeeklySchedule, isActive: boolean) =>
    submit(airToWaterSlice.actions.changeAtwSchedule({ SK, macAddress, active: isActive }), undefined, () => {
      // Stopping must not touch other schedules. The rivals belong to `chosen`, which fits because
      // starting is only ever called with the chosen schedule.
      if (isActive) leaving.leaveAll([], rivals);
    });

  return (
    <PageFrame
      title={translate('ATW.WT.DASHBOARD.TEMPERATURE_SCHEDULING_TITLE')}
      subtitle={schedules.length > 0 ? translate('ATW.WT.DHW_SCHEDULE.ONE_RUNS') : undefined}
      {...page}
      status={page.status ?? (schedules.length === 0 ? 'empty' : undefined)}
      emptyState={{
        illustrationName: 'NO_SCHEDULES',
        title: translate('ATW.SCHEDULE.NO_SCHEDULES_TITLE'),
        description: translate('ATW.WT.DHW_SCHEDULE.NO_SCHEDULES_DESCRIPTION'),
        button: { label: translate('GLOBALS.GENERAL.ADD_SCHEDULE'), onPress: add, testID: 'add-schedule' },
      }}
      buttons={
        schedules.length > 0
          ? {
              buttonPrimary: {
                label: translate('ATW.WT.DHW_SCHEDULE.USE'),
                isDisabled: !isNews,
                disabledReason: translate(active ? 'ATW.WT.DHW_SCHEDULE.RUNS_ALREADY' : 'BLOCKS.DRAWER.CHOOSE_FIRST'),
                isLoading: isSaving || leaving.isSaving,
                // Without a choice the button is already disabled; the check also narrows the type
                // for `change`.
                onPress: () => chosen && change(chosen, true),
                testID: 'use-schedule',
              },
            }
          : undefined
      }
    >
      <NotSavedNote outcome={outcome} />
      <NotSavedNote outcome={isShared ? leaving.outcome : undefined} />
      <Box gap={8} accessibilityRole="radiogroup">
        {schedules.map(({ SK, name, active: isRunning }) => (
          <Box
            key={SK}
            backgroundColorKey="kuv_sem_color_surface_containerLow"
            borderRadiusKey="kuv_sem_border_radius_lg"
          >
            <Item.Select
              title={name}
              description={isRunning ? translate('ATW.WT.DHW_SCHEDULE.RUNNING') : undefined}
              isSelected={SK === chosen?.SK}
              onPress={() => setChosenKey(SK)}
            />
            <Box alignItems="flex-start" paddingHorizontal={16} paddingBottom={12}>
              <LinkButton
                label={translate('GLOBALS.GENERAL.MORE_INFO')}
                accessibilityHint={name}
                onPress={() => onShow(SK)}
              />
            </Box>
          </Box>
        ))}
      </Box>
      <Box flexDirection="row" justifyContent="flex-end" flexWrap="wrap" gap={8}>
        {active && (
          <Button.Action
            size="sm"
            variant="ghost"
            label={translate('ATW.WT.DHW_SCHEDULE.STOP')}
            onPress={() => change(active, false)}
            testID="stop-schedule"
          />
        )}
        <Button.Action
          size="sm"
          variant="secondary"
          label={translate('GLOBALS.GENERAL.ADD_SCHEDULE')}
          onPress={add}
          testID="add-schedule"
        />
      </Box>
    </PageFrame>
  );
}
