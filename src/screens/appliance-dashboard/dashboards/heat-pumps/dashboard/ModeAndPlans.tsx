/*
 * Lists links to the modes, the schedules, and the eco and holiday programs. The row for the mode
 * appears only if the configuration allows it, and shows the value and state of the machMode
 * setting. The other two rows don't depend on the configuration. No row changes a setting here:
 * pressing one only navigates.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useSetting } from '@/appliances/hooks/useSetting';
import { getModeState } from '../model/heatPumpModes';
import { modeIcon } from '../model/modeIcons';
import { useConfigSetupChecker } from '../useConfigSetupChecker';
import { useModesInForce } from '../useModesInForce';
import { useHolidayText } from './useHolidayText';

/** The current mode, and the schedules. */
export function ModeAndPlans() {
  // The text and the icon both derive from this one value, so they can't show different modes.
  const { value, state } = useSetting('machMode');
  const { allowTurboQuietAndModes } = useConfigSetupChecker();
  const { ecoModeStatus } = useModesInForce();
  // Takes precedence over eco mode in the last row: 'on' for eco appears only if this is null or
  // undefined. With neither, the row has no description.
  const holiday = useHolidayText();
  return (
    <List.Item>
      {allowTurboQuietAndModes && (
        <Item.Semantic
          interactionType="navigation"
          title={translate('ATW.DASHBOARD.MODE')}
          description={translate(getModeState(value))}
          leadingIcon={{ iconMonochromeName: modeIcon(value) }}
          state={state}
          onPress={() => NavigationService.navigate('HeatPumpModes')}
          testID="heat-pump-mode"
        />
      )}
      <Item.Semantic
        interactionType="navigation"
        title={translate('ATW.DASHBOARD.SCHEDULES')}
        leadingIcon={{ iconMonochromeName: 'icon.cross.schedule' }}
        onPress={() => NavigationService.navigate('HeatPumpSchedules')}
      />
      <Item.Semantic
        interactionType="navigation"
        title={translate('ATW.DASHBOARD.ECO_AND_HOLIDAY')}
        description={holiday ?? (ecoModeStatus ? translate('ATW.DASHBOARD.ECO_ON') : undefined)}
        leadingIcon={{ iconMonochromeName: 'icon.cross.eco' }}
        onPress={() => NavigationService.navigate('ZonePrograms')}
      />
    </List.Item>
  );
}
