import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { listATWModes } from '../model/heatPumpModes';
import { useConfigSetupChecker } from '../useConfigSetupChecker';
import { useModesInForce } from '../useModesInForce';

function FastHotWater() {
  const { value, state, choose } = useSetting('fastDhw');
  const { onGoingHolidayMode } = useModesInForce();
  const heatsWater = listATWModes.includes(useParameter('machMode'));
  return (
    <Item.Semantic
      interactionType="toggle"
      title={translate('ATW.DHW_DETAIL.FAST.TITLE')}
      description={translate('ATW.DHW_DETAIL.FAST.DESCRIPTION')}
      leadingIcon={{ iconMonochromeName: 'icon.hvac.fast-dhw' }}
      isSelected={value === '1'}
      state={state}
      isEnabledByChildren={!onGoingHolidayMode && heatsWater}
      disabledReason={translate(onGoingHolidayMode ? 'ATW.MODES.NOT_ON_HOLIDAY' : 'ATW.MODES.NOT_WITHOUT_WATER')}
      onPress={() => choose(value === '1' ? 0 : 1)}
      testID="fast-dhw"
    />
  );
}

/** Options that can be combined with the mode. */
export function AtwModeOptionsList() {
  const { onGoingQuietMode } = useModesInForce();
  const { allowTurboQuietAndModes } = useConfigSetupChecker();
  return (
    <PageSection title={translate('ATW.MODES.OPTIONS')}>
      <List.Item>
        <FastHotWater />
        {allowTurboQuietAndModes && (
          <Item.Semantic
            interactionType="navigation"
            title={translate('ATW.QUIET_MODE.TITLE')}
            description={translate(onGoingQuietMode ? 'GLOBALS.GENERAL.ON' : 'GLOBALS.GENERAL.OFF')}
            leadingIcon={{ iconMonochromeName: 'icon.wash.no-sound' }}
            onPress={() => NavigationService.navigate(Screen.QuietMode)}
          />
        )}
      </List.Item>
    </PageSection>
  );
}
