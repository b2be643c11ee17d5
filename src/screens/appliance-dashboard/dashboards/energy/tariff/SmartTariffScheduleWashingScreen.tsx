/*
 * Shows the program, the planned run and the choice of time, and offers the button that schedules
 * it. The run follows from the route's choice, the tariff and the present minute, so it can change
 * while the page is open. The item for the time leads to the selection page and passes the choice
 * along, which comes back as a new route parameter.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { useScheduleButton } from '@/scheduling/delayed-start/useScheduleButton';
import { choiceText } from '../model/choiceText';
import { runOfChoice } from '../model/tariffChoice';
import { RunOnTariff } from './RunOnTariff';
import { TariffProgramCard } from './TariffProgramCard';
import { WithTariff, type TariffPageProps } from './WithTariff';

function Page({ info, choice, toDelay, tariff }: TariffPageProps) {
  // Without a choice the cheapest hours are used. The result is undefined if no run is possible;
  // then the page has no button and `RunOnTariff` shows its warning.
  const run = runOfChoice(choice, toDelay.timing, tariff, usePresentMinute());
  // The hook runs on every render, but the button itself is only built once there is a run.
  const scheduleButton = useScheduleButton(toDelay, info);
  return (
    <PageFrame
      title={translate('SMART_SOLAR.SMART_TARIFF.TITLE')}
      buttons={run && { buttonPrimary: scheduleButton({ run, reason: 'smartTariff' }) }}
    >
      <TariffProgramCard toDelay={toDelay} />
      <RunOnTariff run={run} tariff={tariff} />
      <List.Item>
        <Item.Semantic
          title={translate('SMART_SOLAR.SMART_TARIFF.SET_TIME_SECTION_TITLE')}
          description={choiceText(choice)}
          leadingIcon={{ iconMonochromeName: 'icon.cross.schedule' }}
          interactionType="navigation"
          onPress={() => NavigationService.navigate('SmartTariffScheduleTimeSelection', { info, choice })}
          testID="choose-time"
        />
      </List.Item>
    </PageFrame>
  );
}

/** Schedules a program for the cheapest hours of the person's tariff, or for selected ones. */
export const SmartTariffScheduleWashing = () => (
  <WithTariff params={useKuvRoute<'SmartTariffScheduleWashing'>().params} Page={Page} />
);
