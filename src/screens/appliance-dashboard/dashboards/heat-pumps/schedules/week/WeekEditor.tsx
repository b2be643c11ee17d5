/*
 * Holds the draft of a weekly schedule and connects it to its rows, the slot editors and two
 * drawers. Each of them reports its change to the draft, and `SchedulePage` gets functions that
 * name the missing part or build the request. The same editor creates a schedule if `stored` is
 * absent and changes it otherwise.
 */
import { useState } from 'react';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { translate } from '@/app/core/translate';
import { phoneZoneRow } from '@/scheduling/forms/phoneZoneRow';
import type { WeeklySchedule } from '@/services/model/records/heatPump';
import { getTitle } from '../../model/getTitle';
import { airToWaterSlice } from '../../state/airToWaterSlice';
import { useAtwZoneRooms } from '../../useAtwZoneRooms';
import { isTankSchedule } from '../model/kinds';
import { emptyForm, formOfSchedule, getPayload, weeklyProblem } from '../model/weeklyForm';
import { WEEK_TYPES, weekDescription } from '../model/weekPlan';
import { NameRow } from '../NameRow';
import { SchedulePage } from '../SchedulePage';
import { DaySlots } from './DaySlots';
import { RoomsDrawer } from './RoomsDrawer';

const { insertAtwSchedule, changeAtwSchedule } = airToWaterSlice.actions;

interface Props {
  stored?: WeeklySchedule;
  /** Whether a new schedule is for hot water instead of rooms. */
  isWaterTank?: boolean;
}

/** Edits the weekly temperatures of some rooms or of the hot water. */
export function WeekEditor({ stored, ...props }: Props) {
  // An explicit prop wins; without it the stored schedule decides, and a new one is for rooms.
  const isWaterTank = props.isWaterTank ?? (!!stored && isTankSchedule(stored));
  // If the heat pump's rooms can't be loaded, the schedule's own are used.
  const { zones: ownZones, rooms } = useAtwZoneRooms();
  // The empty object at the end still counts as zones in `getPayload`, so a schedule for rooms
  // isn't turned into one for hot water when no zones are known.
  const zones = ownZones ?? stored?.zones?.[0] ?? {};
  const draft = useDraft(stored ? formOfSchedule(stored) : emptyForm);
  // A single value for both drawers, so at most one is open.
  const [open, setOpen] = useState<'rooms' | 'weekType'>();
  const { values: form, changes: edited, change } = draft;
  const close = () => setOpen(undefined);

  // The form holds the ids as texts, hence the conversion. A chosen room that isn't among the
  // loaded ones is missing from this description but stays in the form.
  const chosenRooms = rooms
    .filter(({ id }) => form.rooms.includes(String(id)))
    .map(({ id, roomName }) => getTitle(roomName, id));
  // Leaving out the zones is what marks the payload as hot water. A new schedule is sent as it is
  // shown; for a stored one the draft's changes go along with the complete payload, which keeps
  // its key and whether it is switched on.
  function requestOf() {
    const shown = getPayload(form, { zones: isWaterTank ? undefined : zones, stored });
    if (!stored) return insertAtwSchedule(shown);
    return changeAtwSchedule({ SK: stored.SK, macAddress: stored.macAddress, edited, shown });
  }
  // Another week type changes only `weekType` and leaves the slots in `week` alone. Going from
  // separate days to "all alike" and back therefore brings Saturday's own slots back, unless slots
  // were edited in between, which writes them to the whole group. The other days are aligned only
  // when the payload is built.
  return (
    <SchedulePage
      stored={stored}
      draft={draft}
      problemOf={() => weeklyProblem(form, isWaterTank)}
      requestOf={requestOf}
    >
      <List.Item>
        <NameRow name={form.name} onChange={(name) => change({ name })} />
        {!isWaterTank && (
          <Item.Semantic
            title={translate('ATW.SCHEDULE.ROOMS')}
            description={chosenRooms.join(', ') || translate('ATW.SCHEDULE.ROOMS_DESCRIPTION')}
            leadingIcon={{ iconMonochromeName: 'icon.cross.temperature' }}
            interactionType="navigation"
            onPress={() => setOpen('rooms')}
            testID="rooms"
          />
        )}
        <Item.Semantic
          title={translate('ATW.SCHEDULE.WEEK_TYPE.TITLE')}
          description={weekDescription(form.weekType)}
          leadingIcon={{ iconMonochromeName: 'icon.cross.calendar' }}
          interactionType="navigation"
          onPress={() => setOpen('weekType')}
          testID="week-type"
        />
        {phoneZoneRow({ stored: stored?.timezone, value: form.timezone, onChange: (timezone) => change({ timezone }) })}
      </List.Item>
      <DaySlots form={form} isWaterTank={isWaterTank} onChange={(week) => change({ week })} />
      <ChoiceDrawer
        isVisible={open === 'weekType'}
        title={translate('ATW.SCHEDULE.WEEK_TYPE.TITLE')}
        description={translate('ATW.SCHEDULE.WEEK_TYPE.DESCRIPTION')}
        value={form.weekType}
        choices={WEEK_TYPES.map((value) => ({
          value,
          label: weekDescription(value),
          description: translate(`ATW.SCHEDULE.WEEK_TYPE.DESCRIPTION_${value + 1}`),
        }))}
        onConfirm={(weekType) => change({ weekType })}
        onClose={close}
      />
      <RoomsDrawer
        isVisible={open === 'rooms'}
        edited={stored?.SK}
        rooms={form.rooms}
        onConfirm={(chosen) => change({ rooms: chosen })}
        onClose={close}
      />
    </SchedulePage>
  );
}
