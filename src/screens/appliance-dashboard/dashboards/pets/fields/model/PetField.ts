import type { TextInputProps } from 'react-native';
import type { IconName } from '@/_shared/kuv-ui/components/visuals/model/IconName';
import { dateText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';

/** The values by field name. Unknown ones are empty. */
export type PetTexts = Readonly<Record<string, string>>;

type Kind =
  | ({ kind: 'text' } & Pick<TextInputProps, 'autoCapitalize' | 'keyboardType' | 'maxLength' | 'multiline'>)
  | { kind: 'choice'; choices: readonly { value: string; label: string; icon: IconName }[] }
  /** "YYYY-MM-DD", at most today. */
  | { kind: 'day' }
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
      return dateText(text, { day: 'numeric', month: 'long', year: 'numeric' });
    case 'weight':
      return text && withUnit(Number(text) / 1000, 'kg');
  }
}
