import { I18nManager } from 'react-native';

/** Whether the layout is right to left, for elements that have to be mirrored. */
export const useIsRightToLeft = () => I18nManager.getConstants().isRTL;
