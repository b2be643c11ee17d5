import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { translate } from '@/app/core/translate';
import type { Room } from '@/services/model/records/heatPump';
import { getTitle } from '../model/getTitle';

interface Props {
  isVisible: boolean;
  /** The schedule's name. */
  name: string | undefined;
  rooms: readonly Room[];
  onAnswer: (isConfirmed: boolean) => void;
}

/** Asks before a schedule is enabled for one room, as that also changes the temperature of its other rooms. */
export const OtherRoomsQuestion = ({ name = '', rooms, ...dialog }: Props) => (
  <QuestionDialog
    {...dialog}
    title={translate('ATW.SCHEDULE.SWITCH_ON_TITLE', { name })}
    description={translate('ATW.THERMOSTAT_SCHEDULING.OTHER_ROOMS', {
      rooms: rooms.map(({ id, roomName }) => getTitle(roomName, id)).join(', '),
    })}
    button={{ label: translate('GLOBALS.GENERAL.CONFIRM') }}
  />
);
