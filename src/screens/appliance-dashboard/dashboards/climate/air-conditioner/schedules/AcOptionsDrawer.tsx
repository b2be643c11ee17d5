/*
 * Edits the parameters of a scheduled program as a draft. The rows and the setting drawer read and
 * write the same draft, which takes precedence over the values in the form. Confirming passes it
 * through `scheduledValues` to the form, while closing leaves the form as it was, and the next
 * opening starts without the draft.
 */
import { useState } from 'react';
import { ButtonGroup } from '@/_shared/design-system/components/button/ButtonGroup';
import { Box } from '@/_shared/design-system/components/Box';
import { SheetHeader } from '@/_shared/design-system/components/sheet/SheetHeader';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import type { StepDrawerProps } from '@/scheduling/forms/model/StepDrawer';
import { programOfForm } from '@/scheduling/model/acPayloads';
import { GROUP_SETTINGS } from '../groups/model/groupSettings';
import { AdditionalEditableParameters, MainEditableParameters } from '../model/acProgramEnums';
import type { ProgramSelection } from '../model/programSelection';
import { ProgramSettingDrawer } from '../programs/ProgramSettingDrawer';
import { SettingRows } from '../programs/SettingRows';
import { scheduledValues } from './model/scheduledValues';

/** Schedules only store parameters, and eco mode isn't one. */
const UNIT_SETTINGS = [...Object.values(MainEditableParameters), ...Object.values(AdditionalEditableParameters)].filter(
  (name) => name !== 'ECO_MODE',
);

/**
 * The settings of a scheduled program, which are the same as on the program's page. A setting opens in the same sheet,
 * and leads back to the others. Nothing is changed until they are confirmed.
 */
export function AcOptionsDrawer({ drawer, form, appliance, commands, onConfirm }: StepDrawerProps) {
  const isGroup = useAppSelector((state) => !!getActiveApplianceGroup(state));
  // Undefined until the first change. Up to then, the selection follows the form and the commands.
  const [edited, setEdited] = useState<ProgramSelection>();
  const [opened, setOpened] = useState<MainEditableParameters>();
  const [wasVisible, setWasVisible] = useState(drawer.isVisible);
  // Resets the state during rendering and not in an effect, so that the sheet isn't first drawn
  // with the previous draft. Storing `wasVisible` makes the condition false again, without which
  // React would render in a loop. The draft is cleared on opening only, so the values don't jump
  // while the sheet closes.
  if (drawer.isVisible !== wasVisible) {
    setWasVisible(drawer.isVisible);
    if (drawer.isVisible) {
      setEdited(undefined);
      setOpened(undefined);
    }
  }

  const programName = programOfForm(form);
  const programs = commands?.startProgram;
  // An empty `aCOptions` means that nothing has been chosen yet, and the program's own parameters
  // are shown. Otherwise the form's options are used alone: with only `tempSel` in them, no other
  // parameter is filled in from the program.
  const hasOptions = Object.keys(form.aCOptions).length > 0;
  const selection: ProgramSelection = edited ?? {
    parameters: hasOptions ? form.aCOptions : mapCommandParameters(programs?.[programName]?.parameters),
  };
  function confirm() {
    // The button can still be pressed during the closing animation.
    if (!drawer.isVisible) return;
    drawer.onClose();
    // Confirming without an edit also passes on the values shown, so the program's own parameters
    // then become the form's options.
    onConfirm({ changes: { aCOptions: scheduledValues(selection.parameters) } });
  }

  // Given to both the drawer and the rows, so a value confirmed in one shows in the other.
  // `onChange` replaces the whole draft.
  const settings = { appliance, programName, programs, selection, onChange: setEdited };
  return (
    <ProgramSettingDrawer
      {...settings}
      opened={opened}
      onClose={() => setOpened(undefined)}
      overview={{
        isVisible: drawer.isVisible,
        onClose: drawer.onClose,
        accessibilityLabel: drawer.title,
        header: <SheetHeader title={drawer.title} onClose={drawer.onClose} />,
        footer: (
          <ButtonGroup
            buttonPrimary={{
              label: translate('GLOBALS.GENERAL.CONFIRM'),
              onPress: confirm,
              testID: 'confirm-option',
            }}
          />
        ),
        children: (
          <Box gap={16}>
            <SettingRows {...settings} only={isGroup ? GROUP_SETTINGS : UNIT_SETTINGS} onOpen={setOpened} />
          </Box>
        ),
      }}
    />
  );
}
