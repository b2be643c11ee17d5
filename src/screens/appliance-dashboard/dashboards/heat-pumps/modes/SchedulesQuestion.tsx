/*
 * Shows a popup that lists the given schedules with their temperatures and asks whether to go on.
 * Only the primary button answers true; closing the popup and going to the schedules both answer
 * false. An empty list selects another message, since it can also mean that the schedules haven't
 * been read yet.
 */
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { WeeklySchedule } from '@/services/model/records/heatPump';
import { temperaturesText } from '../schedules/model/scheduleText';

interface SchedulesQuestionProps {
  schedules: readonly WeeklySchedule[];
  onAnswer: (isMeant: boolean) => void;
}

/** Tells which temperatures the rooms' schedules go on setting, before the pump changes between heating and cooling. */
export const SchedulesQuestion = ({ schedules, onAnswer }: SchedulesQuestionProps) => (
  <Popup.Standard
    onCloseHandler={() => onAnswer(false)}
    contents={[
      {
        title: translate('ATW.MODES.SCHEDULES.TITLE'),
        description: [
          translate(schedules.length > 0 ? 'ATW.MODES.SCHEDULES.MESSAGE' : 'ATW.MODES.SCHEDULES.MESSAGE_UNREAD'),
          ...schedules.map((schedule) => `${schedule.name}: ${temperaturesText(schedule)}`),
        ],
      },
    ]}
    primaryButton={{
      label: translate('ATW.MODES.DHW_PRIORITY.CONFIRM'),
      onPress: () => onAnswer(true),
      testID: 'confirm-mode',
    }}
    ghostButton={{
      label: translate('ATW.MODES.SCHEDULES.SEE'),
      // The answer comes first, so that the question is closed and the mode dropped before the
      // other page opens.
      onPress() {
        onAnswer(false);
        NavigationService.navigate('HeatPumpSchedules');
      },
      testID: 'see-schedules',
    }}
  />
);
