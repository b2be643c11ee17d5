/*
 * Shows what can be set besides the mode: fast hot water, and a link to the quiet mode. The
 * parameters of the active heat pump decide whether hot water can be switched, and its
 * configuration whether the link appears.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { listATWModes } from '../model/heatPumpModes';
import { fastHotWater, WaterOption } from '../tank/WaterOptions';
import { useConfigSetupChecker } from '../useConfigSetupChecker';
import { useModesInForce } from '../useModesInForce';

/** Options that can be combined with the mode. */
export function AtwModeOptionsList() {
  const { onGoingQuietMode, onGoingHolidayMode } = useModesInForce();
  // Either a text key or `false`. A mode that isn't reported counts as one without hot water. The
  // hook has to stay outside of any condition, as React relies on the same hooks running in each
  // render.
  const lacksWater = !listATWModes.includes(useParameter('machMode')) && 'ATW.MODES.NOT_WITHOUT_WATER';
  // The holiday comes first: if both reasons apply, only that one is given. It blocks hot water
  // alone, not the link below.
  const obstacle = onGoingHolidayMode ? 'ATW.MODES.NOT_ON_HOLIDAY' : lacksWater;
  const { allowTurboQuietAndModes } = useConfigSetupChecker();
  return (
    <PageSection title={translate('ATW.MODES.OPTIONS')}>
      <List.Item>
        <WaterOption
          option={fastHotWater}
          disabledReason={obstacle ? translate(obstacle) : undefined}
          testID="fast-dhw"
        />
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
