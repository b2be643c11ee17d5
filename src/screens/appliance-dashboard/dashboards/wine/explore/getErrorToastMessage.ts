/*
 * Turns the reason why a cellar can't be controlled into a translated toast text.
 */
import { translate } from '@/app/core/translate';
import { WCError } from '../model/wineEnums';

const toasts: Partial<Record<WCError, string>> = {
  [WCError.IS_OFF]: 'WC.BLOG.TOAST_IS_OFF',
  [WCError.NOT_CONNECTED]: 'WC.BLOG.TOAST_NOT_CONNECTED',
  [WCError.IS_REMOTE_CONTROL_OFF]: 'WC.BLOG.TOAST_REMOTE_CONTROL_OFF',
};

/**
 * A generic request, or a state without an entry such as ERROR, falls back to the general error
 * text.
 */
export const getErrorToastMessage = (isGeneric: boolean, state: WCError) =>
  translate((!isGeneric && toasts[state]) || 'WC.CAMPAIGNS_AND_BANNERS.ERROR_TOAST');
