import { translate } from '@/app/core/translate';

/** What may be wrong with a typed text. */
export interface InputErrors {
  hasError?: boolean;
  showErrorDuplicate?: boolean;
  /** The characters that aren't allowed, or just true if there are some. */
  showErrorSpecialCharacters?: boolean | readonly string[];
  showGeneralErrorSpecialCharacters?: boolean | readonly string[];
  showCustomError?: boolean;
  customErrorText?: string;
}

const some = (found: boolean | readonly string[] = false) => (typeof found === 'boolean' ? found : found.length > 0);

/** The message for the first error; undefined without errors. */
export function inputErrorText(errors: InputErrors): string | undefined {
  const { showErrorSpecialCharacters: ofField, showGeneralErrorSpecialCharacters: general } = errors;
  const notValid = translate('KUV_UI.INPUT.NOT_VALID');
  if (errors.showCustomError) return errors.customErrorText || notValid;
  if (errors.showErrorDuplicate) return translate('KUV_UI.INPUT.DUPLICATE');
  if (some(ofField)) {
    if (typeof ofField !== 'object') return translate('KUV_UI.INPUT.SPECIAL_CHARACTERS');
    return translate('KUV_UI.INPUT.THESE_CHARACTERS', { characters: [...new Set(ofField)].join(' ') });
  }
  if (some(general)) return translate('KUV_UI.INPUT.SPECIAL_CHARACTERS');
  return errors.hasError ? notValid : undefined;
}
