/*
 * Draws one alert for each current fault in the heat pump's error log, or nothing if there is
 * none. The translated titles are joined once and serve both the spoken text and usePushesPage. A
 * tap on an alert's arrow opens the troubleshooting help with that fault's code.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { usePushesPage } from '@/_shared/design-system/components/taps/usePushesPage';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { Spoken } from '@/app/core/Spoken';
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
  // Neither a log that is still absent nor one without currentError may break the mapping below,
  // so both end up as an empty list.
  const { currentError = [] } = useAppSelector(airToWaterSlice.selectors.getErrorLog) ?? {};
  const heading = translate('ATW.ERRORS.DASHBOARD_BOX_TITLE');
  const titles = currentError.map(({ title }) => translate(title)).join('\n');
  // This hook has to run on every render, so it stands before the early return. Without faults the
  // joined titles are empty and it gets undefined.
  usePushesPage(titles || undefined);
  if (currentError.length === 0) return null;
  return (
    <Spoken text={`${heading}\n${titles}`}>
      <List.Item>
        {currentError.map((error) => (
          <Item.Alert
            key={`${error.createdAt}-${error.errorCode}`}
            title={heading}
            description={translate(error.title)}
            trailingAction={{ iconMonochromeName: 'icon.common.chevron-right', onPress: () => openHelp(error) }}
          />
        ))}
      </List.Item>
    </Spoken>
  );
}
