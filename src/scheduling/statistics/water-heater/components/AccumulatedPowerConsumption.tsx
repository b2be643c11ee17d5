/*
 * Shows the energy used so far in kWh, as the sum of the total meters of heat pump and heating
 * element.
 */
import { translate } from '@/app/core/translate';
import { numberOf, withUnit } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { NumericGraph } from '../../components/NumericGraph';

export function AccumulatedPowerConsumption() {
  const pump = numberOf(useParameter('energyTotalCp'));
  // A missing element counts as 0, but without the pump's reading no total is given: 120 and
  // nothing make 120, nothing and 5 stay `undefined`.
  const element = numberOf(useParameter('energyTotalEc')) ?? 0;
  return (
    <NumericGraph
      number={withUnit(pump === undefined ? undefined : pump + element, 'kWh', 0)}
      title={translate('HPWH.STATISTICS.ACCUMULATED')}
      subtitle={translate('HPWH.STATISTICS.ACCUMULATED_DESCRIPTION')}
    />
  );
}
