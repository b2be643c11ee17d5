/*
 * Draws a toggle or a stepper for each setting, and nothing for an empty list. Each row reads the
 * value and the state of its parameter with useSetting and hands what the person picks back to
 * choose from the same hook. A question about switching off reaches only the toggles, as the
 * stepper ignores it.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { translate } from '@/app/core/translate';
import { useSetting } from '@/appliances/hooks/useSetting';
import type { ParameterName } from '@/appliances/model/ParameterName';
import type { ApplianceSetting } from '../model/applianceSettings';
import { stepperOf } from '../model/stepperOf';
import { useFlip } from '../settings/components/useFlip';
import type { OffQuestion } from '../settings/model/HeldRow';

interface RowProps {
  setting: ApplianceSetting;
  offQuestion?: OffQuestion;
  isDisabled: boolean;
}

function SwitchRow({ setting, offQuestion, isDisabled }: RowProps) {
  const { value, state, choose } = useSetting(setting.name);
  // Number turns the chosen true or false into 1 or 0, while the value that is read is text, hence
  // the comparison with '1' below. A missing value is shown as off.
  const flip = useFlip({ value, choose: (chosen) => choose(Number(chosen)), offQuestion });
  return (
    <Item.Semantic
      title={translate(setting.title)}
      interactionType="toggle"
      isSelected={value === '1'}
      state={state}
      isEnabledByChildren={!isDisabled}
      onPress={flip}
      testID={`setting-${setting.name}`}
    />
  );
}

function StepperRow({ setting, isDisabled }: RowProps) {
  const { value, state, choose } = useSetting(setting.name);
  // The function next is kept out of the props for the stepper. It turns the aim that the stepper
  // reports into the value to choose.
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

interface SettingsPanelProps {
  settings: readonly ApplianceSetting[];
  offQuestions?: { readonly [Name in ParameterName]?: OffQuestion };
  isDisabled: boolean;
}

/** What can be set on the appliance itself. */
export function SettingsPanel({ settings, offQuestions, isDisabled }: SettingsPanelProps) {
  if (settings.length === 0) return null;
  return (
    <List.Item>
      {settings.map((setting) => {
        const Row = setting.isSwitch ? SwitchRow : StepperRow;
        // The name as the key keeps the state of a row with its setting when the list changes.
        return <Row key={setting.name} {...{ setting, isDisabled }} offQuestion={offQuestions?.[setting.name]} />;
      })}
    </List.Item>
  );
}
