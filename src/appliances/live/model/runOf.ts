import type { ShadowParameters } from '../../model/Appliance';
import type { CommandPayload } from '../../model/CommandPayload';

/** Parameters that tell whether an appliance, one of its units or one of its zones is running, paused or waiting. */
export const TELLS_RUN = /^(WM|TD)?(machMode|onOffStatus|returnToBase|(onOffStatus|prCode|power)Z\d)$/;

/**
 * Joins the values that change when an appliance obeys a pause, a resume or a stop, to compare them. It includes their
 * timestamps, so that a short pause is also detected.
 */
export const runOf = ({ parameters }: CommandPayload, reported: ShadowParameters = {}) =>
  Object.entries(reported)
    .filter(([name]) => TELLS_RUN.test(name) || name in (parameters ?? {}))
    .map(([name, value]) => [name, value?.parNewVal, value?.lastUpdate].join(' '))
    .sort()
    .join();
