import { addYears } from 'date-fns/addYears';
import type { TextInputProps } from 'react-native';
import type { IconName } from '@/_shared/kuv-ui/components/visuals/model/IconName';
import { dateText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';

/** The values by field name. Unknown ones are empty. */
export type PetTexts = Readonly<Partial<Record<string, string>>>;

type Kind =
  | ({ kind: 'text' } & Pick<TextInputProps, 'autoCapitalize' | 'keyboardType' | 'maxLength' | 'multiline'>)
  | { kind: 'choice'; choices: readonly { value: string; label: string; icon: IconName }[] }
  /** "YYYY-MM-DD", at most today. With `yearsValid` it's repeated after that time. */
  | { kind: 'day'; yearsValid?: number }
  /** In grams. */
  | { kind: 'weight' };

/** A field in a pet's record. Titles and labels are text keys. */
export type PetField = Kind & {
  name: string;
  title: string;
  isShown?: (texts: PetTexts) => boolean;
};

export interface PetFieldSection {
  title?: string;
  fields: readonly PetField[];
}

export const fieldsShown = (fields: readonly PetField[], texts: PetTexts) =>
  fields.filter((field) => field.isShown?.(texts) ?? true);

const longDay = (day: string | Date) => dateText(day, { day: 'numeric', month: 'long', year: 'numeric' });

/** When something with this date is due again. */
export function dueAgainText(field: PetField, texts: PetTexts): string | undefined {
  const day = texts[field.name];
  if (field.kind !== 'day' || !field.yearsValid || !day) return undefined;
  return translate('PET.MEDICAL.NEXT_DOSE', { day: longDay(addYears(`${day}T00:00`, field.yearsValid)) });
}

/** A field's value as displayed text. */
export function fieldText(field: PetField, texts: PetTexts): string {
  const text = texts[field.name] ?? '';
  switch (field.kind) {
    case 'text':
      return text;
    case 'choice': {
      const chosen = field.choices.find(({ value }) => value === text);
      return chosen ? translate(chosen.label) : '';
    }
    case 'day':
      return longDay(text);
    case 'weight':
      return text && withUnit(Number(text) / 1000, 'kg');
  }
}
