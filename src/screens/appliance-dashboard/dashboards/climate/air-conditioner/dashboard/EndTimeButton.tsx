/*
 * Lets the user choose, see and remove the time at which the active unit or group switches off.
 * The end time comes from the store, and the remaining time is counted from the present minute.
 * Setting and removing both go through one schedule change, so they share the loading sign and the
 * failure text. Schedules are read again around the moment the end time is reached, since the
 * stored value may be outdated by then.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { failureText } from '@/_shared/blocks/change/failureText';
import { TimeDrawer } from '@/_shared/blocks/option-drawer/TimeDrawer';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Typography } from '@/_shared/design-system/components/Typography';
import { timeOfDay, timeText } from '@/app/core/dates';
import { HOUR_MS, hoursAndMinutes, MINUTE_MS } from '@/app/core/durations';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { TimerAc } from '@/generated/icons/airConditioner';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { usePageNotification } from '@/notifications/usePageNotification';
import { nextTimeOfDay } from '@/scheduling/model/firings';
import { AcFrequency } from '@/scheduling/model/frequency';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';
import { useScheduleChange } from '@/scheduling/useScheduleChange';

const { actions, selectors } = airConditionerSlice;

/** Sets, shows and removes the time when the active unit or group switches off. It's stored in the cloud. */
export function EndTimeButton({ isCompact = false }: { isCompact?: boolean }) {
  const dispatch = useAppDispatch();
  const { immersivePopup } = usePageNotification();
  const { submit, isSaving, hasFailed, outcome } = useScheduleChange();
  const minute = usePresentMinute();
  const endTime = useAppSelector((state) => selectors.getEndAtTime(state, minute));
  const id = useMacAddress();
  const groupId = useAppSelector((state) => getActiveApplianceGroup(state)?.id);
  // Only the first end entry is used. The id is needed for removal in a group and is undefined
  // when there is no such entry.
  const scheduleId = useAppSelector(
    (state) => selectors.getAcGroupScheduledPrograms(state).scheduledGroupProgramEnd[0]?.command?.id,
  );
  // With an end time of 18:30 and a present minute of 18:29, the difference is 60,000 ms, which
  // gives 1. At 18:30 it gives 0. Seconds in the minute would break the test for 0 below.
  const minutesLeft = endTime && (+nextTimeOfDay(endTime, new Date(minute)) - minute) / MINUTE_MS;
  const isDue = minutesLeft === 0;
  // The time here is a placeholder, replaced each time the drawer opens.
  const [drawer, setDrawer] = useState({ isVisible: false, value: '00:00' });

  // The stored end time may be the one that has just switched the unit off, so it's reloaded on mount, when it's due and
  // a minute later.
  const readAgain = useEffectEvent(() => {
    // Without an end time there is nothing to refresh, so a mount then sends no request.
    if (endTime) dispatch(scheduleSlice.actions.readSchedules(id));
  });
  // The flag turns true when the time is reached and false once the next occurrence is a day away,
  // so both changes trigger a read. The effect event sees the current end time and address without
  // making them dependencies, so choosing another time doesn't cause an extra read.
  useEffect(() => readAgain(), [isDue]);

  // Proposes the current end time, or one hour from now: at 17:20 that is 18:20. Only the time of
  // day is kept, so 23:40 gives 00:40.
  const open = () => setDrawer({ isVisible: true, value: endTime ?? timeOfDay(Date.now() + HOUR_MS) });
  // A group's schedule is deleted by group and schedule id, while a single unit's action carries
  // neither.
  const removal = groupId
    ? actions.deleteGroupSchedule({ groupId, scheduleId, scheduleEnd: true })
    : actions.deleteScheduledProgram({ scheduleEnd: true });
  const openDeleteEndAtPopup = (time: string) =>
    immersivePopup(NotificationIds.COOL_ID.AC_DASH_HEADER_DELETE_TIMER_IMMERSIVE, {
      title: translate('AC.PROGRAM_SCHEDULE.DELETE_END_AT_POP_UP_TITLE'),
      description: translate('AC.PROGRAM_SCHEDULE.DELETE_END_AT_POP_UP_DESCRIPTION', { time_end: timeText(time) }),
      primaryButtonText: translate('AC.PROGRAM_SCHEDULE.DELETE_END_AT_POP_UP_BTN'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      // The removal is submitted from this button alone, so dismissing the question changes
      // nothing.
      onPressPrimaryButton: () => submit(removal),
    });

  // Without an end time this is computed from NaN, but the labels below use it only when there is
  // one.
  const left = hoursAndMinutes(Number(minutesLeft));
  const label = endTime
    ? translate('AC.DASHBOARD.OFF_AT', { time: timeText(endTime), left })
    : translate('AC.DASHBOARD.SET_END_TIME');
  // The compact button shows just the remaining time or a short prompt. Its accessibility label
  // stays the full sentence.
  const shortLabel = endTime ? left : translate('AC.PROGRAM_SCHEDULE.END_AT');

  // Closing the drawer keeps its value, so the time shown doesn't jump. A confirmed time is saved
  // with the frequency for a single use.
  return (
    <>
      <Box flexDirection="row" alignItems="center" gap={4}>
        <Box flexGrow={1}>
          <Button.Action
            size="sm"
            variant={endTime ? undefined : 'secondary'}
            iconMonochromeName={isCompact ? TimerAc : 'icon.cross.time'}
            label={isCompact ? shortLabel : label}
            accessibilityLabel={label}
            isFullWidth={isCompact}
            isLoading={isSaving}
            onPress={open}
            testID="end-time"
          />
        </Box>
        {!!endTime && (
          <Button.Icon
            size="sm"
            iconMonochromeName="icon.common.close"
            accessibilityLabel={translate('AC.PROGRAM_SCHEDULE.DELETE_END_AT_POP_UP_BTN')}
            onPress={() => openDeleteEndAtPopup(endTime)}
            testID="remove-end-time"
          />
        )}
      </Box>
      {hasFailed && (
        <Typography variant="body_sm_bold" textAlign="center" colorKey="kuv_sem_color_state_onErrorContainer">
          {failureText(outcome, 'AC.DASHBOARD.END_TIME_NOT_SAVED')}
        </Typography>
      )}
      <TimeDrawer
        {...drawer}
        title={translate('AC.DASHBOARD.END_TIME_TITLE')}
        minuteStep={1}
        onClose={() => setDrawer({ ...drawer, isVisible: false })}
        onConfirm={(time) =>
          submit(actions.setScheduleEndAt({ payload: { time: { endTime: time }, frequency: AcFrequency.ONCE } }))
        }
      />
    </>
  );
}
