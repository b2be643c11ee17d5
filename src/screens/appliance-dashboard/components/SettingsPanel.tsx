import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { nearestValue } from '@/_shared/design-system/model/sliderScale';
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

const nearestOf = (values: readonly number[], value: number) =>
  values.reduce((best, known) => (Math.abs(known - value) < Math.abs(best - value) ? known : best), values[0] ?? 0);

/** Shows what the appliance reports; the buttons go to the next value that can be chosen. */
function StepperRow({ setting, isDisabled }: RowProps) {
  const { value, choose } = useSetting(setting);
  const { title, unit, values, step, definition } = setting;
  const [min = 0, max = min] = [values[0], values.at(-1)];
  const isList = definition.typology === 'enum';
  const present = isList ? nearestOf(values, value) : nearestValue({ min, max, step }, value);
  // The gaps of a list are closed: 1, 2, 3 and 5 read as 1 to 4.
  const shownOf = (known: number) => (isList ? min + values.indexOf(known) * step : known);
  const change = (aim: number) => {
    const isUp = aim > shownOf(present);
    const next = isUp ? values.find((known) => known > present) : values.findLast((known) => known < present);
    if (next !== undefined) choose(next);
  };
  return (
    <Item.Stepper
      title={translate(title)}
      unit={unit}
      value={shownOf(present)}
      min={min}
      max={shownOf(max)}
      step={step}
      isDisabled={isDisabled}
      onChange={change}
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
