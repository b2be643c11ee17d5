import type { ShadowParameters } from '../../model/Appliance';
import type { CommandPayload } from '../../model/CommandPayload';

/** Whether an appliance, one of its units or one of its zones runs, rests or waits. */
export const TELLS_RUN = /^(WM|TD)?(machMode|onOffStatus|returnToBase|(onOffStatus|prCode|power)Z\d)$/;

/**
 * What changes when an appliance obeys a pause, a resume or a stop, as one text. The times of the reports are in it,
 * so that a pause which has come and gone shows too.
 */
export const runOf = ({ parameters }: CommandPayload, reported: ShadowParameters = {}) =>
  JSON.stringify(Object.entries(reported).filter(([name]) => TELLS_RUN.test(name) || name in (parameters ?? {})));
