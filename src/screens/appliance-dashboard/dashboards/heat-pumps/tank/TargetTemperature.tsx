/*
 * Connects a stepper to the question that may follow a press. While a scenario is active, choose
 * doesn't send the temperature but raises isAsking, and the dialog's answer goes back to the same
 * hook, which then sends or drops it.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { translate } from '@/app/core/translate';
import { useOutOfReachReason } from '../../../components/useOutOfReachReason';
import { useWaterWarning } from '../../water-heaters/useWaterWarning';
import { useTemperatureRange } from '../schedules/useTemperatureRange';
import { ScenarioQuestion } from './ScenarioQuestion';
import { useTargetTemperature } from './useTargetTemperature';

/** Changes the water's target temperature with plus and minus buttons. */
export function TargetTemperature() {
  // While the question is open or the scenario is being ended, value is the temperature asked for,
  // so the stepper and the water warning both go by it.
  const { value, state, choose, isAsking, answer } = useTargetTemperature();
  const range = useTemperatureRange('tempSelDhw');
  const disabledReason = useOutOfReachReason();
  return (
    <>
      <List.Item>
        <Item.Stepper
          {...range}
          title={translate('HPWH.SETTINGS.TARGET_TEMPERATURE')}
          description={useWaterWarning(value, 'tempDhw')}
          unit="°C"
          value={value}
          state={state}
          isDisabled={!!disabledReason}
          disabledReason={disabledReason}
          onChange={choose}
        />
      </List.Item>
      <ScenarioQuestion isVisible={isAsking} onAnswer={answer} />
    </>
  );
}
