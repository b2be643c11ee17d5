/*
 * Draws the tariff of a whole day with the chosen start marked on it, and says whether that start
 * is in a cheap hour. The slots and the cheap hours come from the same tariff, so the bar and the
 * remark agree. While there's no tariff, the status from the hook is shown.
 */
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { minutesOfTime } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useTariff } from '@/screens/appliance-dashboard/dashboards/energy/tariff/useTariff';
import { StartRemark } from '../delayed-start/components/StartRemark';
import { cheapestCluster } from '../delayed-start/tariff/model/priceBands';
import { getSmartTariffTimeSlots } from '../delayed-start/tariff/model/timeSlots';
import { SmartTariffTimeBar } from '../delayed-start/tariff/SmartTariffTimeBar';

/** The tariff from midnight to midnight, and whether the start is in a cheap hour. `start` is '' until it's chosen. */
export function PricesOfTheDay({ start }: { start: string }) {
  const { tariff, withoutTariff } = useTariff();
  if (!tariff) return <PageStatus {...withoutTariff} />;

  const { timeSlotsVisible, firstGreenSlot } = getSmartTariffTimeSlots(tariff, 0, 23, cheapestCluster(tariff));
  // Hours with a fraction: 13:30 is 810 minutes and gives 13.5.
  const from = minutesOfTime(start) / 60;
  // The cheap hours are whole numbers, so 13.5 is looked up as 13.
  const isCheap = firstGreenSlot.includes(Math.floor(from));
  const verdict = isCheap ? 'DELAYED_START.IN_CHEAP_HOURS' : 'DELAYED_START.OUTSIDE_CHEAP_HOURS';
  // The span starts and ends at the same point, because only the start is known here. Until it's
  // chosen, the bar gets no span and the remark asks for an hour.
  return (
    <Panel>
      <SmartTariffTimeBar timeSlots={timeSlotsVisible} span={start ? { from, to: from } : undefined} />
      <StartRemark
        icon={isCheap ? 'icon.cross.eco' : 'icon.cross.info'}
        text={translate(start ? verdict : 'SCHEDULES.CHOOSE_CHEAP_HOUR')}
      />
    </Panel>
  );
}
