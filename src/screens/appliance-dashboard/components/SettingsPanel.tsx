import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { translate } from '@/app/core/translate';
import { useSetting } from '@/appliances/hooks/useSetting';
import type { ApplianceSetting } from '../model/applianceSettings';
import { stepperOf } from '../model/stepperOf';

interface RowProps {
  setting: ApplianceSetting;
  isDisabled: boolean;
}

function SwitchRow({ setting, isDisabled }: RowProps) {
  const { value, state, choose } = useSetting(setting.name);
  return (
    <Item.Semantic
      title={translate(setting.title)}
      interactionType="toggle"
      isSelected={value === '1'}
      state={state}
      isEnabledByChildren={!isDisabled}
      onPress={() => choose(value === '1' ? 0 : 1)}
      testID={`setting-${setting.name}`}
    />
  );
}

function StepperRow({ setting, isDisabled }: RowProps) {
  const { value, state, choose } = useSetting(setting.name);
  const { next, ...stepper } = stepperOf(setting, value);
  return (
    <Item.Stepper
      {...stepper}
      title={translate(setting.title)}
      unit={setting.unit}
      state={state}
      isDisabled={isDisabled}
      onChange={(aim) => choose(next(aim))}
    />
  );
}

/** What can be set on the appliance itself. */
export function SettingsPanel({
  settings,
  isDisabled,
}: {
  settings: readonly ApplianceSetting[];
  isDisabled: boolean;
}) {
  if (settings.length === 0) return null;
  return (
    <List.Item>
      {settings.map((setting) => {
        const Row = setting.isSwitch ? SwitchRow : StepperRow;
        return <Row key={setting.name} setting={setting} isDisabled={isDisabled} />;
      })}
    </List.Item>
  );
}
