import { I18nManager } from 'react-native';

/** Whether the page is read from right to left, for what has to point or lie the other way then. */
export const useIsRightToLeft = () => I18nManager.getConstants().isRTL;
