import { Item } from '@/_shared/design-system/components/items/Item';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { translate } from '@/app/core/translate';
import type { ApplianceSetting } from '../../model/applianceSettings';
import { stepperOf } from '../../model/stepperOf';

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
  const { next, ...stepper } = stepperOf(setting, value === undefined ? undefined : String(value));
  return (
    <Item.Stepper
      {...stepper}
      title={translate(setting.title)}
      unit={setting.unit}
      state={state}
      isDisabled={!!disabledReason}
      disabledReason={disabledReason}
      onChange={(aim) => onChange(next(aim))}
    />
  );
}
