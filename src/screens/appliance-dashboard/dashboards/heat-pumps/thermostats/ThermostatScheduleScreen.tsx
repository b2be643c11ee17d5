/*
 * Lets the user move a room to another schedule. The pick is only local until it is confirmed.
 * Confirming can first raise two questions, in a fixed order: one about other rooms that would be
 * affected, then one about schedules that would be left empty and deleted. After that, `move`
 * turns the choice into a list of actions, which are submitted one after another, and the page
 * closes with the last one.
 */
import type { Action } from '@reduxjs/toolkit';
import { useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { weekdaysText } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { isZoneSchedule } from '../schedules/model/kinds';
import { weekRow } from '../schedules/model/scheduleText';
import { useHeatPumpSchedules } from '../schedules/useHeatPumpSchedules';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { useAtwZoneRooms } from '../useAtwZoneRooms';
import { OtherRoomsQuestion } from './OtherRoomsQuestion';
import { alsoEnabledFor, emptiedBy, joined, movesTo, scheduleInForce } from './state/suspension';
import { useZonePage } from './useZonePage';

const openEditor = (params: { SK?: string; isEdit?: boolean } = {}) =>
  NavigationService.navigate(Screen.AddThermostatSchedule, params);

/** Selects the schedule for a room. */
export function ThermostatScheduleScreen() {
  const { id } = useKuvRoute<'ThermostatSchedule'>().params;
  const { schedules, page: schedulesPage } = useHeatPumpSchedules();
  const zones = useAppSelector(airToWaterSlice.selectors.getZones);
  // The room's zone has to be loaded before its schedule can be changed.
  const zonePage = useZonePage(!!zones);
  // The schedules' own loading or error state comes first. The zone's state counts only when the
  // schedules have none.
  const page = schedulesPage.status ? schedulesPage : zonePage;
  const { currentRoom } = useAtwZoneRooms(id);
  const now = new Date(usePresentMinute());
  const closePage = useClosePage();
  const { submit, isSaving, outcome } = useScheduleChange();
  const [picked, setPicked] = useState<string>();
  const [question, setQuestion] = useState<'rooms' | 'emptied'>();

  const choices = schedules.filter(isZoneSchedule);
  // This searches all schedules, whereas the user can choose only from the zone schedules in
  // `choices`.
  const current = scheduleInForce(schedules, id);
  // The schedule in force is preselected until the user picks one. Looking it up by `SK` finds the
  // present object again after the list is reloaded, and gives nothing if that schedule is gone.
  const chosen = choices.find(({ SK }) => SK === (picked ?? current?.SK));
  const present = zones && { schedules, zones };
  // Worked out for the chosen schedule as it would be with this room in it, not as it is stored.
  // Empty until the room and the zones are loaded.
  const alsoEnabled =
    chosen && currentRoom && present
      ? alsoEnabledFor(joined(chosen, currentRoom, present), currentRoom, schedules)
      : [];

  // The names of these schedules fill the title and text of the second question.
  const emptied = chosen && currentRoom ? emptiedBy(chosen, currentRoom, schedules) : [];

  // Submits the first action and leaves the rest to a callback, so the actions never start
  // together. With [a, b, c], a and b get no `closePage`, and only c does. The call that then
  // follows with an empty list ends the chain.
  function inTurn([next, ...later]: readonly Action[]) {
    if (next) submit(next, later.length > 0 ? undefined : closePage, () => inTurn(later));
  }
  function move() {
    if (chosen && currentRoom && present) inTurn(movesTo(chosen, currentRoom, present));
  }
  // The second question, also reached from the answer to the first one.
  const askOrMove = () => (emptied.length > 0 ? setQuestion('emptied') : move());

  const add = { label: translate('ATW.SCHEDULE.NEW_TITLE'), onPress: () => openEditor() };
  // Confirming is blocked while nothing is chosen or the choice is the schedule already in force,
  // since there would be nothing to move.
  const confirm = {
    label: translate('GLOBALS.GENERAL.CONFIRM'),
    isDisabled: !chosen || chosen.SK === current?.SK,
    disabledReason: translate('ATW.THERMOSTAT_SCHEDULING.CHOOSE'),
    isLoading: isSaving,
    onPress: () => (alsoEnabled.length > 0 ? setQuestion('rooms') : askOrMove()),
    testID: 'confirm-schedule',
  };
  // Counts zone schedules only, so a heat pump with nothing but other kinds of schedule still gets
  // the empty page and its button for adding one.
  const isEmpty = choices.length === 0;
  const name = emptied.map((schedule) => schedule.name).join(', ');
  return (
    <>
      <PageFrame
        title={translate('ATW.THERMOSTAT_SCHEDULING.TITLE')}
        subtitle={isEmpty ? undefined : translate('ATW.THERMOSTAT_SCHEDULING.SUBTITLE')}
        {...page}
        status={page.status ?? (isEmpty ? 'empty' : undefined)}
        emptyState={{
          illustrationName: 'NO_SCHEDULES',
          title: translate('ATW.THERMOSTAT_SCHEDULING.EMPTY_TITLE'),
          description: translate('ATW.SCHEDULE.ROOMS_HINT'),
          button: add,
        }}
        buttons={isEmpty ? undefined : { buttonPrimary: confirm, buttonGhost: add }}
      >
        <NotSavedNote outcome={outcome} />
        <List.Item>
          {choices.map((schedule) => (
            <Item.Select
              key={schedule.SK}
              title={schedule.name}
              description={[
                weekdaysText(weekRow(schedule, now).days),
                ...(schedule.active ? [] : [translate('GLOBALS.GENERAL.OFF')]),
              ].join(' · ')}
              isSelected={schedule === chosen}
              onPress={() => setPicked(schedule.SK)}
            />
          ))}
        </List.Item>
        {chosen && (
          <List.Item>
            <Item.Semantic
              interactionType="navigation"
              title={translate('ATW.THERMOSTAT_SCHEDULING.MORE_INFO', { name: chosen.name })}
              leadingIcon={{ iconMonochromeName: 'icon.cross.info' }}
              onPress={() => openEditor({ SK: chosen.SK, isEdit: true })}
            />
          </List.Item>
        )}
      </PageFrame>
      <OtherRoomsQuestion
        isVisible={question === 'rooms'}
        name={chosen?.name}
        rooms={alsoEnabled}
        onAnswer={(isConfirmed) => {
          // Has to come before `askOrMove`, which may set the question to 'emptied'. Of two
          // updates in one handler the last wins, so in the reverse order the second question
          // would never appear.
          setQuestion(undefined);
          if (isConfirmed) askOrMove();
        }}
      />
      <QuestionDialog
        isVisible={question === 'emptied'}
        title={translate('AW.THERMOSTAT_SCHEDULING.DELETE_EMPTY_SCHEDULE_POPUP_TITLE', { name })}
        description={translate('AW.THERMOSTAT_SCHEDULING.DELETE_EMPTY_SCHEDULE_POPUP_SUBTITLE', { name })}
        button={{ label: translate('GLOBALS.GENERAL.CONFIRM_AND_DELETE') }}
        onAnswer={(isConfirmed) => {
          setQuestion(undefined);
          // Declining changes no schedule and keeps the pick, so the user can confirm again or
          // pick another.
          if (isConfirmed) move();
        }}
      />
    </>
  );
}
