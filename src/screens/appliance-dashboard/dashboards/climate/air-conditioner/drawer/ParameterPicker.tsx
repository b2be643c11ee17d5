/*
 * Looks up a setting in mainParameters and draws the control that its picker type asks for.
 * Direction pickers get the whole draft and change it themselves. The other two share one control
 * object, which writes a single parameter.
 */
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { rangeOf } from '@/appliances/model/offers';
import { nearestNumber, numberItems } from '@/_shared/blocks/option-drawer/model/numberRange';
import { NumberWheel } from '@/_shared/blocks/option-drawer/NumberWheel';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { choicesOf, mainParameters } from '../model/acParameters';
import type { MainEditableParameters } from '../model/acProgramEnums';
import { hasBlades } from '../model/AcUnit';
import { BladeDirectionPicker } from './BladeDirectionPicker';
import type { PickerProps } from './PickerProps';
import { SwingDirectionPicker } from './SwingDirectionPicker';

/** The content of the parameter drawer: the picker for the given setting. */
export function ParameterPicker({ content, ...props }: PickerProps & { content: MainEditableParameters }) {
  const { unit, definitions, draft, onChange } = props;
  const { parameter, picker, title } = mainParameters[content];
  if (picker.type === 'direction')
    return hasBlades(unit) ? <BladeDirectionPicker {...props} /> : <SwingDirectionPicker {...props} />;

  const value = draft.values[parameter];
  const control = {
    accessibilityLabel: translate(title),
    // The wheel may give a number, but the draft holds text, so 24 is stored as '24'. Both levels
    // are copied to keep the other values and the step.
    onChange: (chosen: string | number) =>
      onChange({ ...draft, values: { ...draft.values, [parameter]: String(chosen) } }),
  };
  if (picker.type === 'choices')
    return (
      <OneChoice<string> {...control} choices={choicesOf(picker.options, definitions?.[parameter])} value={value} />
    );
  const range = rangeOf(picker.range, definitions?.[parameter]);
  // A value outside the offered numbers is shown as the nearest one, and a missing value as the
  // minimum. This affects the display only; the draft isn't changed here.
  const shown = nearestNumber(range, numberOf(value) ?? range.min);
  return <NumberWheel {...control} data={numberItems(range)} value={shown} unit={picker.unit} />;
}
