/*
 * Shows a temperature in the user's unit, but keeps and reports it in °C. The limits and the value
 * are converted for display alone, and a change goes back through the setting's own steps instead
 * of being converted from the shown number. This avoids rounding errors between the two units.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { localDegrees, localUnit } from '@/app/core/localDegrees';
import { translate } from '@/app/core/translate';
import type { ApplianceSetting } from '../../model/applianceSettings';
import { stepperOf } from '../../model/stepperOf';
import { useWaterWarning } from './useWaterWarning';

interface TemperatureStepperProps {
  setting: ApplianceSetting;
  /** In °C. */
  value: number | undefined;
  onChange: (celsius: number) => void;
  state?: SettingState;
  disabledReason?: string;
}

/** Sets the water's target temperature. */
export function TemperatureStepper({ setting, value, onChange, state, disabledReason }: TemperatureStepperProps) {
  // Takes out next, min and max, because they are in °C and must not reach the stepper unconverted
  // with the rest.
  const { next, min, max, ...stepper } = stepperOf(setting, value === undefined ? undefined : String(value));
  // While the value is unknown, nothing is shown, and a change counts as a step up.
  const shown = value === undefined ? undefined : localDegrees(value);
  return (
    <Item.Stepper
      {...stepper}
      min={localDegrees(min)}
      max={localDegrees(max)}
      value={shown}
      title={translate(setting.title)}
      description={useWaterWarning(value, 'temp')}
      unit={localUnit()}
      state={state}
      isDisabled={!!disabledReason}
      disabledReason={disabledReason}
      // Only the direction counts, since a whole degree Celsius may be two degrees Fahrenheit.
      onChange={(aim) => onChange(next(shown !== undefined && aim < shown ? -Infinity : Infinity))}
    />
  );
}
