import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { getTranslatedText } from '@/app/core/translate';

/** What the builder of a popup knows of its checkbox. */
interface PopupCheckbox {
  checkBoxValue?: boolean;
  checkboxTitleStyle?: StyleProp<TextStyle>;
  checkboxContentContainerStyle?: StyleProp<ViewStyle>;
}

/** The options of a popup for the checkbox that keeps it from coming again, or for one with a text of its own. */
export const checkboxBaseProps = (label?: string | null, hasCheckboxButton = true, checkbox: PopupCheckbox = {}) => ({
  ...checkbox,
  hasCheckboxButton,
  checkboxButtonText: label ?? getTranslatedText('GLOBALS.GENERAL.DONT_SHOW_THIS_MESSAGE_AGAIN'),
});
