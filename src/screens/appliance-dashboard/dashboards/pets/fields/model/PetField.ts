import type { TextInputProps } from 'react-native';
import type { IconName } from '@/_shared/kuv-ui/components/visuals/model/IconName';
import { dateText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';

/** What is filled in, by the names of the fields. Empty for what isn't known. */
export type PetTexts = Readonly<Record<string, string>>;

type Kind =
  | ({ kind: 'text' } & Pick<TextInputProps, 'autoCapitalize' | 'keyboardType' | 'maxLength' | 'multiline'>)
  | { kind: 'choice'; choices: readonly { value: string; label: string; icon: IconName }[] }
  /** "YYYY-MM-DD", up to today. */
  | { kind: 'day' }
  /** In grams. */
  | { kind: 'weight' };

/** One thing that is known of a pet. Titles and labels are text keys. */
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

/** What a field holds, in words. */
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
