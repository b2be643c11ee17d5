/*
 * Builds the dryers' step tables, in which each entry is a list of one step. The pictures are
 * looked up in the assets passed in, with one of the app's own as fallback, so the tables are made
 * anew on each call. getRemoteControlDisabledInfo chooses between the two tables and then takes an
 * entry by its name.
 */
import type { Assets } from '@/services/configuration/model/Configuration';
import { stepsFrom, type StepTable } from './RemoteControlStep';

const text = (name: string) => `TD_CMD&CTRL.REMOTE_CONTROL_SCREEN.DESCRIPTION_${name}`;

/**
 * Both tables use this step and differ only in the height of its picture, 200 or 250.
 */
const step4k1 = (assets: Assets | undefined, height: number) =>
  stepsFrom(assets)(text('4K1'), 'MODAL/TD4K1/REMOTE_CONTROL_OFF', 'remote-dryer-key', { width: 350, height });

export function remoteControlDisabledInfoTD(assets: Assets | undefined): StepTable {
  const step = stepsFrom(assets);
  return {
    // Every type without a table of its own gets this one, so its picture shows no dryer.
    generic: [step(text('GENERIC'), 'TD/REMOTE_CONTROL_OFF/PLOMB317', 'remote-key')],
    plomb317: [step(text('GENERIC'), 'TD/REMOTE_CONTROL_OFF/PLOMB317', 'remote-dryer-dial')],
    plomb4k1: [step4k1(assets, 200)],
    plomb4k1Pause: [step(text('4K1_PAUSE'), 'MODAL/TD_4K1/PAUSE', 'remote-dryer-paused')],
    genericPause: [step(text('GENERIC_PAUSE'), 'TD/REMOTE_CONTROL_OFF/PLOMB317_PAUSE', 'remote-dryer-paused')],
    kormel: [step(text('GENERIC'), 'MODAL/KORMEL/REMOTE_CONTROL_OFF', 'remote-dryer-dial')],
    plomb4k3Renta: [step(text('4K3_RENTA'), 'TD/REMOTE_CONTROL_OFF/PLOMB4K3_RENTA', 'remote-dryer-key')],
    plomb4k1Renta: [step(text('4K1_RENTA'), 'TD/REMOTE_CONTROL_OFF/PLOMB4K1_RENTA', 'remote-dryer-key')],
    kw63: [step(text('KW63'), 'TD/REMOTE_CONTROL_OFF/KW63', 'remote-dryer-dial')],
    best: [step(text('BEST'), 'TD/REMOTE_CONTROL_OFF/BEST', 'remote-dryer-key')],
  };
}

/**
 * With plomb4k1 as its one entry, a lookup of plomb4k1Pause here gives undefined.
 */
export const remoteControlDisabledInfoTD4k1VQP = (assets: Assets | undefined): StepTable => ({
  plomb4k1: [step4k1(assets, 250)],
});
