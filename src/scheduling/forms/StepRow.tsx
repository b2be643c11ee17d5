/*
 * Shows one step of a schedule form as a row, with its current value or, if there's none yet, its
 * label. Whether it can be pressed depends on `onPress` and on the form's values.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { getIsItemDisabled, type FormStep } from '../model/formSteps';
import type { SchedulingInfo } from '../model/schedulingInfo';
import type { Identifiers } from '../model/vocabulary';
import { stepValues } from './model/stepValues';

/**
 * Used for steps that bring no icon of their own. An id that isn't listed gets the power settings
 * icon.
 */
const icons: { readonly [Id in Identifiers]?: AnyIcon } = {
  SET_UV_TYPE: 'icon.cross.sun',
  OPTIONS: 'icon.cross.wind',
  TEMPERATURE: 'icon.cross.temperature',
  FREQUENCY: 'icon.cross.calendar',
  START_TIME: 'icon.cross.schedule',
  TIME: 'icon.cross.schedule',
};

interface Props {
  step: FormStep;
  form: SchedulingInfo;
  series?: string;
  /** Without it the row is read-only. */
  onPress?: () => void;
}

export function StepRow({ step, form, series, onPress }: Props) {
  // What the step itself defines wins over the shared tables.
  const { id, title, label, icon = icons[id], textOf = stepValues[id] } = step;
  const today = useToday();
  const name = translate(title);
  // The description uses `||`, so an empty text falls back to the label as well as a missing one.
  const row = {
    title: name,
    description: textOf?.(form, today) || translate(label),
    leadingIcon: { iconMonochromeName: icon ?? 'icon.cross.power-settings' },
    testID: name,
  };
  if (!onPress) return <Item.Info {...row} />;
  // A disabled row gives its reason. Without a program, the person has to choose one first; with
  // one, the step's own reason is used, or else that the program sets the value.
  return (
    <Item.Semantic
      {...row}
      interactionType="navigation"
      isEnabledByChildren={!getIsItemDisabled(id, form, series)}
      disabledReason={translate(
        form.programName ? (step.disabledReason ?? 'SCHEDULES.SET_BY_PROGRAM') : 'SCHEDULES.CHOOSE_PROGRAM',
      )}
      onPress={onPress}
    />
  );
}
