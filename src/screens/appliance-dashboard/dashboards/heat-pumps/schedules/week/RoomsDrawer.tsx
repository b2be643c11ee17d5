import { SeveralChoices } from '@/_shared/blocks/choices/SeveralChoices';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getTitle } from '../../model/getTitle';
import { airToWaterSlice } from '../../state/airToWaterSlice';
import { getThermostats } from '../model/scheduledRooms';

const { getSchedules, getZones } = airToWaterSlice.selectors;

interface Props {
  isVisible: boolean;
  /** The key of the schedule that is being edited. */
  edited: string | undefined;
  rooms: readonly string[];
  onConfirm: (rooms: readonly string[]) => void;
  onClose: () => void;
}

/** Selects a schedule's rooms. Each room can only be in one schedule. */
export function RoomsDrawer({ edited, rooms, ...drawer }: Props) {
  const zones = useAppSelector(getZones);
  const schedules = useAppSelector(getSchedules);
  const choices = getThermostats(zones ?? {}, schedules, edited).map(({ id, roomName, zoneName, scheduledBy }) => {
    const reason = scheduledBy && translate('ATW.SCHEDULE.ROOM_TAKEN', { name: scheduledBy });
    return {
      value: String(id),
      label: getTitle(roomName, id),
      description: reason || zoneName,
      // A room that the schedule has already can always be removed.
      disabledReason: rooms.includes(String(id)) ? undefined : reason,
    };
  });
  return (
    <OptionDrawer {...drawer} title={translate('ATW.SCHEDULE.ROOMS')} value={rooms}>
      {(chosen, onChange) => (
        <SeveralChoices
          choices={choices}
          values={chosen}
          onChange={onChange}
          accessibilityLabel={translate('ATW.SCHEDULE.ROOMS')}
        />
      )}
    </OptionDrawer>
  );
}
