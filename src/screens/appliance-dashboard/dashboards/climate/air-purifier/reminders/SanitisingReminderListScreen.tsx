/*
 * Lists the rooms that have an active reminder, and lets the user move a reminder to another time
 * or remove it. A press remembers the room and the overlay to show; that overlay then builds a
 * `setReminder` request from the remembered room. Both changes go through one `submit`, which
 * feeds the loading button and the note about a failed change.
 */
import { useState } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { ScheduleRow } from '@/_shared/blocks/schedule/ScheduleRow';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useReachesClosedApp } from '@/app/frame/permissions/useReachesClosedApp';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import type { PurifierRoom } from '@/services/model/records/purifier';
import { StaleNote } from '../../../../components/StaleNote';
import { dayAndHourOf, reminderAt, reminderOf, roomTitle } from '../model/reminders';
import { airPurifierSlice } from '../state/airPurifierSlice';
import { useReading } from '../useReading';
import { DayAndHourDrawer } from './DayAndHourDrawer';

const { actions, selectors } = airPurifierSlice;

/** The active reminders. They can be rescheduled or deleted; the room itself is kept. */
export function SanitisingReminderList() {
  const { status, isStale, onRetry } = useReading('reminders');
  // Empty in two cases: nothing has been read yet, or no room is active. The `status` from
  // `useReading` tells them apart.
  const rooms = useAppSelector(selectors.getReminders)?.payload?.filter(({ active }) => active) ?? [];
  const reachesClosedApp = useReachesClosedApp();
  const { submit, isSaving, outcome } = useScheduleChange();
  // The room as it was when pressed; it isn't looked up again after a reload. It stays set when an
  // overlay closes, so the overlay remains mounted and is hidden by `shown` alone.
  const [chosen, setChosen] = useState<PurifierRoom>();
  const [shown, setShown] = useState<'dayAndHour' | 'removal'>();

  // Returns the handler instead of running it, so a call can be given to `onPress` directly. Both
  // states are set in one press, so the overlay appears with the right room.
  const ask = (name: typeof shown, room: PurifierRoom) => () => {
    setChosen(room);
    setShown(name);
  };
  // Used by the empty state when there are no rooms, and by the page's button otherwise. Only the
  // latter shows that a change is being saved.
  const toNewReminder = {
    label: translate('AP.Q_BREVIA.NEW_REMINDER'),
    onPress: () => NavigationService.navigate(Screen.QBreviaReminder),
  };

  // The status of the reading comes first. Once it's undefined, an empty list still needs one:
  // 'offline' for cached data, as there may be newer reminders, and otherwise 'empty'. Two loaded
  // rooms that are both inactive thus show the empty state when online.
  return (
    <PageFrame
      status={status ?? (rooms.length > 0 ? undefined : isStale ? 'offline' : 'empty')}
      onRetry={onRetry}
      emptyState={{
        illustrationName: 'NO_SCHEDULES',
        title: translate('AP.Q_BREVIA.NONE'),
        description: translate(`AP.Q_BREVIA.${reachesClosedApp ? 'NONE_DESCRIPTION' : 'NONE_ONLY_OPEN'}`),
        button: toNewReminder,
      }}
      buttons={rooms.length > 0 ? { buttonPrimary: { ...toNewReminder, isLoading: isSaving } } : undefined}
    >
      {isStale && <StaleNote />}
      <NotSavedNote outcome={outcome} />
      <Box gap={8}>
        {rooms.map((room) => {
          // Undefined if the room yields no day and time; the row then gets an empty start and no
          // days.
          const when = dayAndHourOf(room);
          return (
            <Box key={room.id} flexDirection="row" alignItems="center" gap={8}>
              <Box flex={1}>
                <ScheduleRow
                  title={roomTitle(room)}
                  start={when?.time ?? ''}
                  days={when ? [when.day] : []}
                  onPress={ask('dayAndHour', room)}
                />
              </Box>
              <Button.Icon
                variant="ghost"
                iconMonochromeName="icon.cross.delete"
                accessibilityLabel={translate('AP.Q_BREVIA.REMOVE_REMINDER')}
                onPress={ask('removal', room)}
              />
            </Box>
          );
        })}
      </Box>
      {chosen && (
        <>
          <DayAndHourDrawer
            isVisible={shown === 'dayAndHour'}
            onClose={() => setShown(undefined)}
            value={dayAndHourOf(chosen)}
            onConfirm={(when) => submit(actions.setReminder(reminderAt(chosen, when)))}
          />
          <QuestionDialog
            isVisible={shown === 'removal'}
            title={roomTitle(chosen)}
            description={translate('AP.Q_BREVIA.REMOVE_REMINDER_SUBTITLE')}
            button={{ label: translate('AP.Q_BREVIA.REMOVE_REMINDER'), variant: 'dangerPrimary' }}
            onAnswer={(isConfirmed) => {
              // `active: false` comes after the spread to override the room's own value. Nothing
              // is removed locally: the row disappears when the stored rooms have changed and the
              // filter above leaves this one out.
              setShown(undefined);
              if (isConfirmed) submit(actions.setReminder({ ...reminderOf(chosen), active: false }));
            }}
          />
        </>
      )}
    </PageFrame>
  );
}
