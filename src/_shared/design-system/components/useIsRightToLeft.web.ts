/*
 * Takes the direction from the surrounding locale context, not from `I18nManager`.
 */
import { useLocaleContext } from 'react-native';

export const useIsRightToLeft = () => useLocaleContext().direction === 'rtl';
