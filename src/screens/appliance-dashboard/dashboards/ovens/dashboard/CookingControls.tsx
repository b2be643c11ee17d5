/*
 * Draws the command buttons that suit the phase an appliance reports, and sends the command of the
 * one pressed. The phase picks a list from a table, and each entry is then checked against the
 * app's reach, the door and a possible wait before its button can be pressed. An entry with a
 * question goes through a dialog first, and the others are sent at once.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Shield } from '@/_shared/design-system/components/taps/Shield';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMustWait } from '@/appliances/hooks/useMustWait';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useReportedPhase } from '@/appliances/hooks/useReportedPhase';
import { useSendCommand } from '@/appliances/hooks/useSendCommand';
import { isUrgent } from '@/appliances/model/optimisticStatus';
import type { Phase } from '@/appliances/model/phases/Phase';
import { useReach } from '../../../components/useReach';
import { canDrive } from '../../../model/reach';
import { useCookingQuestion, type QuestionName } from './useCookingQuestion';

interface Control {
  label: string;
  command: 'stopProgram' | 'pauseProgram' | 'resumeProgram';
  question?: QuestionName;
}

const COMMANDS = 'WASHING_CMD&CTRL.COMMANDS';
const stop: Control = { label: `${COMMANDS}.STOP`, command: 'stopProgram', question: 'STOP' };
const pause: Control = { label: `${COMMANDS}.PAUSE`, command: 'pauseProgram' };

/**
 * A phase without an entry here gets no buttons. The order within a list matters, as the first
 * entry becomes the primary button: PROCESSING shows pause as primary and stop as secondary.
 * Commands in one list must differ, because they serve as React keys.
 */
const controls: Partial<Record<Phase, Control[]>> = {
  PREHEATING: [stop],
  COOKING: [stop],
  HEATING: [stop],
  BLENDING: [stop],
  WATER_DISCHARGE: [stop],
  PROCESSING: [pause, stop],
  PAUSE: [{ label: `${COMMANDS}.RESUME`, command: 'resumeProgram' }, stop],
  STARTING_PROGRAM: [stop],
  SCHEDULED: [{ label: `${COMMANDS}.CANCEL_SCHEDULE`, command: 'stopProgram', question: 'UNSCHEDULE' }],
};

/** The buttons for the current phase of an oven, a microwave or a toaster, and for a kettle's or a blender's recipe. */
export function CookingControls({ phase: shown }: { phase: Phase | undefined }) {
  const phase = useReportedPhase(shown);
  // A toaster can be paused, too, and its buttons keep their places.
  const isToaster = useFromAppliance((live) => live?.applianceTypeName) === 'TO';
  // An undefined phase is looked up as READY, which has no entry and so ends in the empty list. A
  // toaster in STARTING_PROGRAM gets pause and stop instead of stop alone.
  const offered = controls[isToaster && phase === 'STARTING_PROGRAM' ? 'PROCESSING' : (phase ?? 'READY')] ?? [];
  const send = useSendCommand();
  const mustWait = useMustWait();
  const reach = useReach();
  const isDoorOpen = useParameter('doorStatus') === '1';
  const isAway = phase === 'NOT_CONNECTED';
  const { ask, dialog } = useCookingQuestion(isAway ? undefined : offered.map(({ question }) => question));

  // Gives the translated reason why a command can't be sent, or undefined. Reach is checked first,
  // so it is named even if the door is open, too. The door only blocks resuming, and stop and
  // pause stay available. A waiting command is disabled as well, but without a reason.
  function obstacleTo(command: Control['command']) {
    if (!canDrive(reach)) return translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`);
    return command === 'resumeProgram' && isDoorOpen ? translate('COOKING_START.DOOR_OPEN') : undefined;
  }

  return (
    <>
      {offered.length > 0 && (
        <Box flexDirection="row" flexWrap="wrap" gap={12} alignSelf="stretch">
          {offered.map(({ label, command, question }, place) => (
            <Box key={command} flexGrow={1} minWidth={120}>
              <Button.Action
                isFullWidth
                label={translate(label)}
                variant={place === 0 ? 'primaryBrand' : 'secondary'}
                isDisabled={!!obstacleTo(command) || mustWait(command)}
                isLoading={isUrgent(command) && mustWait(command)}
                disabledReason={obstacleTo(command)}
                onPress={() => (question ? ask(question, () => send(command)) : send(command))}
                testID={command}
              />
              {/* Who presses just when it pauses means what stood there: stop or pause. */}
              {command === 'resumeProgram' && <Shield />}
            </Box>
          ))}
        </Box>
      )}
      {dialog}
    </>
  );
}
