/*
 * Lets the user set one value of a zone, temperature or mode, on a page of its own. The route's
 * type decides which control is shown. Each render prepares the matching command from the current
 * choice, and the confirm button dispatches it and leaves the page without waiting for the result.
 */
import { useState } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { Note } from '../../../components/Note';
import { activeModeOf } from '../model/zoneModes';
import { ModeContainer } from './ModeContainer';
import { fixingModesOf } from './model/fixingModes';
import { sendTemperature } from './sendTemperature';
import { sendZoneMode } from './sendZoneMode';
import { TemperatureContainer } from './TemperatureContainer';
import { useFreezerHook } from './useFreezerHook';
import { useObstacle } from './useObstacle';
import { useRefrigeratorStatus } from './useRefrigeratorStatus';

/**
 * Passed with both kinds of command, to tell that they come from this page.
 */
const command = { originScreen: Screen.SetApplianceParameters };

/**
 * Selects a zone's temperature or mode, for freezers that have a page for that. The result is shown on the dashboard's
 * card.
 */
export function SetApplianceParametersScreen() {
  const { headerTitle, type, selectedZone: zone } = useKuvRoute<'SetApplianceParameters'>().params;
  const dispatch = useAppDispatch();
  const status = useRefrigeratorStatus();
  const obstacle = useObstacle();
  const { temperatureValues, modes, selectedMode } = useFreezerHook(zone);
  // Undefined until the temperature control reports a value, so the button starts disabled unless
  // that happens.
  const [celsius, setCelsius] = useState<number>();
  // Follows the active mode until the user chooses one.
  const [targetMode = selectedMode, setTargetMode] = useState<string>();

  const isTemperature = type === 'TEMPERATURE';
  const { parameter } = temperatureValues;
  const mode = modes.find(({ commandType }) => commandType === targetMode);
  // Falsy as long as something is missing: the parameter or the temperature, or else a mode that
  // is in the list. The temperature is compared with undefined so that 0 can be sent; a plain
  // truth check would drop it.
  const send = isTemperature
    ? parameter && celsius !== undefined && sendTemperature(zone, parameter, celsius, command)
    : mode && sendZoneMode(zone, mode, command);

  // An obstacle disables the button even when a command is ready, and its text takes precedence as
  // the reason.
  const confirm = {
    label: translate('GLOBALS.GENERAL.CONFIRM'),
    isDisabled: !send || !!obstacle,
    disabledReason: obstacle ?? translate('REF.ZONE_DRAWER.NOT_DESCRIBED'),
    testID: 'confirm-option',
    // Going back directly is fine for the user, as the dashboard's card shows how the command
    // ends.
    onPress() {
      if (send) dispatch(send);
      NavigationService.goBack();
    },
  };

  // If the status has no setParametersCommand, a note about the programs appears and the
  // temperature can't be selected. The second note warns that a new temperature ends the active
  // mode.
  return (
    <PageFrame title={headerTitle} buttons={{ buttonPrimary: confirm }}>
      {!status.setParametersCommand && <ProgramsNote macAddress={status.macAddress} />}
      {isTemperature && fixingModesOf(status, zone).length > 0 && (
        <Note
          title="REF.ZONE_DRAWER.MODE_IS_ON"
          description="REF.ZONE_DRAWER.ENDS_MODE"
          values={{ mode: activeModeOf(status, zone).title }}
        />
      )}
      {isTemperature ? (
        <TemperatureContainer
          zone={zone}
          temperatures={temperatureValues}
          temperatureSelectionEnabled={!!status.setParametersCommand}
          setTemperature={setCelsius}
        />
      ) : (
        <ModeContainer modes={modes} value={targetMode} onChange={setTargetMode} />
      )}
    </PageFrame>
  );
}
