/*
 * Holds the steps for washers and washer-dryers. The pictures all come with the app, so no assets
 * are needed and the steps can be constants shared between entries. Every list ends with ready,
 * and load comes first except in dosivant, where the tanks go before it.
 */
import { step, type StepTable } from './RemoteControlStep';

const load = step('REMOTE_CONTROL.WASHER.LOAD', 'remote-washer-door');
const tanks = step('REMOTE_CONTROL.WASHER.TANKS', 'remote-washer-tanks');
const dial = step('REMOTE_CONTROL.WASHER.DIAL', 'remote-washer-dial');
const pressKey = step('REMOTE_CONTROL.WASHER.PRESS_KEY', 'remote-washer-key');
const holdKey = step('REMOTE_CONTROL.WASHER.HOLD_KEY', 'remote-washer-key');
const pressStart = step('REMOTE_CONTROL.WASHER.PRESS_START', 'remote-washer-key');
const menu = step('REMOTE_CONTROL.WASHER.MENU', 'remote-washer-menu');
const ready = step('REMOTE_CONTROL.READY', 'remote-ready');

/**
 * The keys must match the names in washerEntries. Two more are chosen without that list: dosivant
 * for the tank pass, and generic for an unlisted series, which borrows the dryers' generic text.
 */
export const remoteControlDisabledInfoWMWD = (): StepTable => ({
  dosivant: [tanks, load, dial, ready],
  sarnoPro: [load, dial, ready],
  vokra142Pro: [load, dial, pressStart, ready],
  lindraPro: [load, dial, pressStart, ready],
  wash4k1And4k7: [load, pressKey, ready],
  zeth: [load, menu, ready],
  kormel: [load, holdKey, ready],
  plovendar: [load, menu, ready],
  kw63: [load, dial, ready],
  better: [load, holdKey, ready],
  best: [load, pressKey, ready],
  vokra142: [load, dial, ready],
  vokra168: [load, dial, ready],
  vokra317: [load, dial, pressStart, ready],
  kivra7: [load, menu, ready],
  wash2m8: [load, holdKey, ready],
  generic: [load, step('TD_CMD&CTRL.REMOTE_CONTROL_SCREEN.DESCRIPTION_GENERIC', 'remote-washer-dial'), ready],
});
