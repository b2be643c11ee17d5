import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useTemperatureUnit } from '@/appliances/hooks/useTemperatureUnit';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { SendCommandOrigin, type CommandPayload } from '@/appliances/model/CommandPayload';
import type { Choices } from '@/appliances/model/commandValues';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { commandTitle } from '../model/commandTitle';
import { valueFacts } from '../model/programFacts';
import { canDrive } from '../model/reach';
import { useReach } from './useReach';
import { usePlainStart } from './usePlainStart';

interface Props {
  /** An earlier command. The dialog is hidden while it's undefined. */
  command: Partial<CommandPayload> | undefined;
  onClose: () => void;
}

/**
 * The earlier values and no others: a program's definition has those of every zone, and a default would change a zone
 * that the command left alone. Without any earlier value the program starts as usual.
 */
const earlierChoices = (
  program: CommandDefinition | undefined,
  { parameters }: Partial<CommandPayload>,
): Choices | undefined =>
  parameters && {
    ...Object.fromEntries(Object.keys(program?.parameters ?? {}).map((name) => [name, null])),
    ...parameters,
  };

/** Asks whether to start a program again with the same settings. */
export function StartAgain({ command, onClose }: Props) {
  const programs = useAppSelector((state) => getActiveApplianceCommands(state)?.startProgram);
  const reach = useReach();
  const unit = useTemperatureUnit();
  const { start } = usePlainStart(() => {
    onClose();
    NavigationService.popToFirsOrLastOccurrence(Screen.ApplianceDashboardWithTab);
  });
  if (!command) return null;

  const program = programs?.[command.programName ?? ''];
  const canStart = canDrive(reach) && program !== undefined;
  return (
    <Popup.Standard
      onCloseHandler={onClose}
      contents={[
        {
          title: commandTitle(command),
          description: canStart ? valueFacts(command.parameters ?? {}, unit) : translate('APPLIANCE_DASHBOARD.NOT_NOW'),
        },
      ]}
      primaryButton={{
        label: translate('APPLIANCE_DASHBOARD.START_AGAIN'),
        variant: 'primaryBrand',
        isDisabled: !canStart,
        onPress: () =>
          start({
            definition: program,
            choices: earlierChoices(program, command),
            origin: SendCommandOrigin.LastProgram,
          }),
        testID: 'start-again',
      }}
      ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: onClose }}
    />
  );
}
