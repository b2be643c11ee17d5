/*
 * Picks the help for remote control or for a paused program: two text keys and a picture. Both
 * exported functions choose through `helpOf`, so the texts and the picture match, and neither is
 * given where there is no help.
 */
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { isWashingvokra529 } from '@/appliances/model/laundryTraits';
import type { Assets } from '@/services/configuration/model/Configuration';

/**
 * `REMOTE_CONTROL` is 0 and thus falsy, so compare with `===` instead of testing for truth.
 */
export const AdditionalInformationTypes = { REMOTE_CONTROL: 0, PAUSE: 1 } as const;
export type AdditionalInformationTypes = (typeof AdditionalInformationTypes)[keyof typeof AdditionalInformationTypes];

const TEXTS = 'WASHING_CMD&CTRL.INFORMATIONS';

const pause = { texts: [`${TEXTS}.OPEN_DOOR_PAUSE`, `${TEXTS}.RESTART_CYCLE_PAUSE`], asset: 'OPEN_DOOR' };
const remoteControl = {
  texts: [`${TEXTS}.REMOTE_CONTROL_STEP_1`, `${TEXTS}.REMOTE_CONTROL_STEP_2`],
  asset: 'REMOTE_CONTROL_OFF',
};
const activation = {
  texts: [`${TEXTS}.ACTIVATE_APPLIANCE_STEP_1`, `${TEXTS}.ACTIVATE_APPLIANCE_STEP_2`],
  asset: 'REMOTE_CONTROL_OFF_VOKRA529',
};

/** Apart from the general help, only one series has its own. */
function helpOf(type: AdditionalInformationTypes, isGeneral: boolean, series: string | undefined) {
  // A pause has the same help in both cases. Remote control has `remoteControl` in general and
  // `activation` for the one series.
  if (!isGeneral && !isWashingvokra529(series)) return undefined;
  if (type === AdditionalInformationTypes.PAUSE) return pause;
  return isGeneral ? remoteControl : activation;
}

/** The text keys of its two steps. */
export const getAdditionalInformationTexts = (type: AdditionalInformationTypes, isGeneral: boolean, series?: string) =>
  helpOf(type, isGeneral, series)?.texts;

export function getAdditionalInformationImage(
  type: AdditionalInformationTypes,
  assets: Assets | undefined,
  isGeneral: boolean,
  series?: string,
) {
  const help = helpOf(type, isGeneral, series);
  // For a pause the key is `WM.INFORMATIONS.OPEN_DOOR`. The path is undefined if no asset is
  // found.
  return help && getAssetByKey(`WM.INFORMATIONS.${help.asset}`, assets)?.assetPath;
}
