import { translate } from '@/app/core/translate';
import type { ImmersivePopupProps } from './ImmersivePopupProps';

/** The checkbox of a notice's popup. It's unticked initially, and doesn't have to be ticked. */
export const checkboxBaseProps = (text?: string, hasCheckboxButton = true): ImmersivePopupProps => ({
  hasCheckboxButton,
  checkboxButtonText: text ?? translate('GLOBALS.GENERAL.DONT_SHOW_THIS_MESSAGE_AGAIN'),
  checkBoxValue: false,
  checkNotDisablePrimaryBtn: true,
});
