/*
 * Holds the steps for ovens and microwaves. Most are constants with packaged pictures, combined
 * into tables that are looked up by entry name. The display lines and combi microwaves instead get
 * two steps built from the catalogue, which is why those functions need the assets.
 */
import type { Assets } from '@/services/configuration/model/Configuration';
import { step, stepsFrom, type Steps, type StepTable } from './RemoteControlStep';

const settings = step('REMOTE_CONTROL.OVEN.SETTINGS', 'remote-oven-settings');
const entry = step('REMOTE_CONTROL.OVEN.ENTRY', 'remote-oven-key');
const switchOn = step('REMOTE_CONTROL.OVEN.SWITCH_ON', 'remote-oven-on');
const swipe = step('REMOTE_CONTROL.OVEN.SWIPE', 'remote-oven-settings');
const dial = step('REMOTE_CONTROL.OVEN.DIAL', 'remote-oven-dial');
const key = step('REMOTE_CONTROL.OVEN.KEY', 'remote-oven-key');
const ready = step('OV.DASHBOARD_REMOTE_CONTROL_BASIC.STEP_2', 'remote-oven-on');

export const remoteControlDisabledInfoOV = (): StepTable => ({
  qem: [settings, entry, switchOn],
  nqs: [settings, entry, switchOn],
  zt4Mordan: [swipe, entry, switchOn],
  zt4: [key],
  vision: [swipe, switchOn],
  dunel: [dial, key],
  fv0: [dial],
});

/**
 * Adds the entries that remoteControlDisabledInfoOV lacks. The nqs entry also serves as the
 * default for unlisted ovens and for microwaves other than combi.
 */
export const remoteControlDisabledInfo = (): StepTable => ({
  ...remoteControlDisabledInfoOV(),
  nqsEvo: [settings, switchOn],
  zt4Tresk: [key, ready],
  basic: [dial, ready],
});

const WIDE = { width: '100%', height: 224 } as const;

/** For the lines whose two pictures lie in the cloud's catalogue. */
export function displaySteps(assets: Assets | undefined, line: string, lineOfPictures = line): Steps {
  // Texts follow line and pictures follow lineOfPictures. PREMIUM with COLOR reads the text
  // PREMIUM.STEP_1 but the picture at OV/REMOTE_CONTROL_OFF_GESTURE_COLOR/STEP_1.
  const place = `OV/REMOTE_CONTROL_OFF_GESTURE_${lineOfPictures}`;
  return [
    stepsFrom(assets)(`OV.DASHBOARD_REMOTE_CONTROL_${line}.STEP_1`, `${place}/STEP_1`, 'remote-oven-settings', WIDE),
    stepsFrom(assets)(`OV.DASHBOARD_REMOTE_CONTROL_${line}.STEP_2`, `${place}/STEP_2`, 'remote-oven-on', WIDE),
  ];
}

export function combiSteps(assets: Assets | undefined): Steps {
  const place = 'MW/REMOTE_CONTROL_OFF_GESTURE_COMBI';
  return [
    stepsFrom(assets)('MW.DASHBOARD_REMOTE_CONTROL_COMBI.STEP_1', `${place}/STEP_1`, 'remote-microwave', WIDE),
    stepsFrom(assets)(ready.text, `${place}/STEP_2`, 'remote-ready', WIDE),
  ];
}
