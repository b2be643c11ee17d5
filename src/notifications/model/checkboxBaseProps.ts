import { translate } from '@/app/core/translate';
import type { ImmersivePopupProps } from './ImmersivePopupProps';

/** The box of a notice's popup. It begins empty, and the notice can be confirmed either way. */
export const checkboxBaseProps = (text?: string, hasCheckboxButton = true): ImmersivePopupProps => ({
  hasCheckboxButton,
  checkboxButtonText: text ?? translate('GLOBALS.GENERAL.DONT_SHOW_THIS_MESSAGE_AGAIN'),
  checkBoxValue: false,
  checkNotDisablePrimaryBtn: true,
});
