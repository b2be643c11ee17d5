import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import type { HeatPumpError } from '@/services/model/records/heatPump';
import { airToWaterSlice } from '../state/airToWaterSlice';

const openHelp = ({ errorCode }: HeatPumpError) =>
  NavigationService.navigate(Screen.ApplianceHelp, {
    tutorial: TutorialParamsApplianceHelp.TROUBLESHOOTING,
    errorCode,
    buttonTextNext: translate('GLOBALS.GENERAL.YES_NEXT'),
    buttonTextDone: translate('GLOBALS.GENERAL.OK_DONE'),
  });

/** The heat pump's current faults, each with a link to its solution. */
export function OutdoorError() {
  const { currentError = [] } = useAppSelector(airToWaterSlice.selectors.getErrorLog) ?? {};
  if (currentError.length === 0) return null;
  return (
    <List.Item>
      {currentError.map((error) => (
        <Item.Alert
          key={`${error.createdAt}-${error.errorCode}`}
          title={translate('ATW.ERRORS.DASHBOARD_BOX_TITLE')}
          description={translate(error.title)}
          trailingAction={{ iconMonochromeName: 'icon.common.chevron-right', onPress: () => openHelp(error) }}
        />
      ))}
    </List.Item>
  );
}
