/*
 * Explains in a short message why a control is blocked. The flags become a list of text keys, and
 * the first one present is translated; with none the result is undefined.
 */
import { translate } from '@/app/core/translate';

const ofDetail = (name: string) => `WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL.TOAST_MESSAGE_${name}`;
const ofButton = (name: string) => `WASHING_CMD&CTRL.TOAST_NOT_SELECTABLE_BUTTON.${name}`;

/**
 * Any other state of the tank gives no reason.
 */
const levels: Readonly<Record<string, string | undefined>> = { empty: 'EMPTY', warning: 'LOW' };

/** Why a control can't be used: the first reason that holds. `detergent` is the tank's state, "empty" or "warning". */
export function getRightToastMessage(
  customKey?: string,
  hasSoftenerError?: boolean,
  isReadOnly?: boolean,
  detergent?: string,
  isUnavailable?: boolean,
  isRunning?: boolean,
  isOptimised?: boolean,
  isRunningAgain?: boolean,
  isAutodose?: boolean,
  isDetergentOffline?: boolean,
): string | undefined {
  const level = levels[detergent ?? ''];
  // The order is the priority: a running cycle hides an empty tank. `customKey` beats all others
  // and must be a text key, since it's translated like them.
  const key = [
    customKey,
    hasSoftenerError && ofDetail('SOFTENER_ERROR'),
    (isRunning || isRunningAgain) && ofButton('CYCLE_ALREADY_RUNNING'),
    isOptimised && ofButton('SETTING_OPTIMIZED'),
    isReadOnly && ofDetail('READ_ONLY'),
    isDetergentOffline && ofDetail('DETERGENT_OFFLINE'),
    isUnavailable && ofButton('APPLIANCE_NOT_AVAILABLE'),
    level && ofDetail(`${isAutodose ? 'AUTODOSE' : 'DETERGENT'}_${level}`),
  ].find(Boolean);
  return key ? translate(key) : undefined;
}
