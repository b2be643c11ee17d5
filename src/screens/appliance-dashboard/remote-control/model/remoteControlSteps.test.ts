/*
 * Checks which steps an appliance gets. Dryers are compared by the end of their text key, washers
 * and ovens against the entry of the step table that they should land on. The cases pin down the
 * order of precedence between rental, pause, brand, tank pass and series, and the combinations
 * that give no steps at all.
 */
import { expect, test } from 'vitest';
import { getRemoteControlDisabledInfo as stepsOf } from './getRemoteControlDisabledInfo';
import { remoteControlDisabledInfo } from './ovenSteps';
import { remoteControlDisabledInfoWMWD } from './washerSteps';

const none = undefined;

test.each([
  ['4k3', none, 'tresk', false, none],
  ['4k3', 'renta', 'tresk', true, '4K3_RENTA'],
  ['4k1', none, 'tresk', false, '4K1'],
  ['4k1', none, 'tresk', true, none],
  ['4k1', none, 'pelva', true, '4K1_PAUSE'],
  ['4k7', 'renta', 'tresk', true, '4K1_RENTA'],
  ['kw4', none, 'pelva', true, 'KW63'],
  ['kormelPro', 'renta', 'tresk', true, 'GENERIC_PAUSE'],
  ['unheard', none, 'tresk', false, 'GENERIC'],
])('a dryer %s (%s, %s, paused: %s) is told %s', (series, version, brand, isPaused, text) => {
  // The part after DESCRIPTION_ names the text, such as 4K1_PAUSE. Where there are no steps the
  // optional chain yields undefined, which the rows expect as none.
  expect(stepsOf('TD', series, version, brand, {}, isPaused)?.[0]?.text.split('DESCRIPTION_')[1]).toBe(text);
});

test('washers go by their series, unless they have the tank pass', () => {
  const table = remoteControlDisabledInfoWMWD();
  expect(stepsOf('WD', 'kw2', none, none, {})).toEqual(table.kw63);
  expect(stepsOf('WM', 'v-okra317', none, none, {})).toEqual(table.vokra317);
  expect(stepsOf('WM', 'zeth', none, none, {}, false, true)).toEqual(table.dosivant);
  // A type without a table is looked up among the dryer steps, which have no zeth entry.
  expect(stepsOf('DW', 'zeth', none, none, {})).toBeUndefined();
  expect(stepsOf(none, 'zeth', none, none, {})).toBeUndefined();
});

test('ovens go by version and brand, and take their pictures from the catalogue where it has them', () => {
  const table = remoteControlDisabledInfo();
  expect(stepsOf('OV', none, 'zorTouch4.0Evo', 'pelva', {})).toEqual(table.zt4Tresk);
  expect(stepsOf('OV', none, 'zorTouch4.0Evo', 'mordan', {})).toEqual(table.zt4Mordan);
  expect(stepsOf('MW', 'solo', none, none, {})).toEqual(table.nqs);

  // Only the first picture of COLOR is in this catalogue. PREMIUM borrows it, and its second step
  // is left without an image.
  const assets = { OV: { REMOTE_CONTROL_OFF_GESTURE_COLOR: { STEP_1: { assetPath: 'one.png' } } } };
  expect(stepsOf('OV', none, 'premium', none, assets)).toMatchObject([
    { text: 'OV.DASHBOARD_REMOTE_CONTROL_PREMIUM.STEP_1', image: 'one.png' },
    { text: 'OV.DASHBOARD_REMOTE_CONTROL_PREMIUM.STEP_2', image: undefined },
  ]);
});
