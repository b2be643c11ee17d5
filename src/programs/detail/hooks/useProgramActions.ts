/*
 * Builds the props of the start and schedule buttons from the open program. Both presses take the
 * command as it is at that moment but go separate ways: a start runs through useStartProgram,
 * while scheduling has only the question about exhausted autodose before its page opens. The
 * buttons share one state, so an obstacle or a start under way disables both.
 */
import { translate } from '@/app/core/translate';
import { useStart } from '@/appliances/hooks/useStart';
import { restsAtNight } from '@/screens/appliance-dashboard/dashboards/laundry/goodnight/model/night';
import { ActionCycle } from '@/screens/appliance-dashboard/dashboards/laundry/model/vocabulary';
import { otherText } from '../../engine/model/labels/textKeys';
import type { OpenProgram } from '../../engine/useProgramDraft';
import type { ProgramStart } from '../../start/model/ProgramStart';
import { showAutodoseExhausted } from '../../start/questions/showAutodoseExhausted';
import type { StartHost } from '../../start/startQuestions';
import { useStartObstacle } from '../../start/useStartObstacle';
import { useStartProgram } from '../../start/useStartProgram';
import { detailText } from '../model/detailText';
import { getDurationValue, hasDuration } from '../model/resultFigures';
import { useEStrovaTutorial } from '../tutorial/useEStrovaTutorial';
import { useSchedule } from './useSchedule';

/** The two buttons of every detail screen: start now and, where the program can be delayed, start later. */
export function useProgramActions(open: OpenProgram, host: StartHost, toldDuration?: string) {
  const disabledReason = useStartObstacle();
  const schedule = useSchedule(open);
  const { start, isStarting } = useStartProgram(host, { postpone: schedule });
  const tutorial = useEStrovaTutorial();
  const { minutes } = open.figures;
  const { start: scheduleAfterCheck } = useStart<ProgramStart>({
    questions: [showAutodoseExhausted],
    // Uses the command that comes out of the questions, not the draft. Where the program can't be
    // delayed there is no schedule function, but then there is no button to press either.
    send: ({ selected }) => schedule?.(false, selected, minutes),
  });

  function press(action: ActionCycle) {
    tutorial.hide();
    if (action === ActionCycle.START) start(open.command(), minutes);
    else scheduleAfterCheck({ selected: open.command() });
  }

  // Some cycles can rest at night only when they are started at once. With that rest switched on,
  // scheduling is disabled and the reason names the option, while starting stays possible.
  const cannotWait = open.cycle.restsOnlyAtOnce && restsAtNight(open.draft.command.parameters);
  // A told duration wins, even an empty one, which leaves the label without a duration. An unknown
  // duration gives false, which the filter below drops together with the separator.
  const duration = toldDuration ?? (hasDuration(minutes) && getDurationValue(minutes));
  const state = { isDisabled: !!disabledReason || isStarting, disabledReason };
  return {
    startButton: {
      ...state,
      // The duration changes with the options, so it's on the button, which is always visible.
      label: [translate('WASHING_CMD&CTRL.COMMANDS.START'), duration].filter(Boolean).join(' · '),
      onPress: () => press(ActionCycle.START),
      testID: 'StartBtn',
    },
    scheduleButton: schedule && {
      ...state,
      ...(cannotWait && {
        isDisabled: true,
        disabledReason: detailText('OPTION_RULED_OUT', { option: translate(otherText('GOODNIGHT')) }),
      }),
      iconMonochromeName: 'icon.cross.schedule' as const,
      accessibilityLabel: translate('GLOBALS.GENERAL.SCHEDULE'),
      onPress: () => press(ActionCycle.SCHEDULE),
      testID: 'ScheduleBtn',
    },
  };
}
