import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { translate } from '@/app/core/translate';
import type { ApplianceSetting } from '../model/applianceSettings';
import { useSetting } from './useSetting';

interface RowProps {
  setting: ApplianceSetting;
  isDisabled: boolean;
}

function SwitchRow({ setting, isDisabled }: RowProps) {
  const { value, choose } = useSetting(setting);
  return (
    <Item.Semantic
      title={translate(setting.title)}
      interactionType="toggle"
      isSelected={value === 1}
      isEnabledByChildren={!isDisabled}
      onPress={() => choose(value === 1 ? 0 : 1)}
      testID={`setting-${setting.name}`}
    />
  );
}

/** The values of some appliances have gaps: the steps go from one to the next. */
function StepperRow({ setting, isDisabled }: RowProps) {
  const { value, choose } = useSetting(setting);
  const { title, unit, values } = setting;
  const [first = 0, second = 1] = values;
  const step = second - first;
  const nearest = values.reduce(
    (best, known) => (Math.abs(known - value) < Math.abs(best - value) ? known : best),
    first,
  );
  const shownOf = (known: number) => first + values.indexOf(known) * step;
  return (
    <Item.Stepper
      title={translate(title)}
      unit={unit}
      value={shownOf(nearest)}
      min={first}
      max={shownOf(values.at(-1) ?? first)}
      step={step}
      isDisabled={isDisabled}
      onChange={(shown) => choose(values[Math.round((shown - first) / step)] ?? first)}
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
