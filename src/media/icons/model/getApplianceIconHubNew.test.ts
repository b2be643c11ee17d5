/*
 * Checks the icon and the working animation for pairs of type and series, and that both results
 * exist in the tables that use them.
 */
import { expect, test } from 'vitest';
import { getApplianceIconHubNew, getWorkingApplianceIconHubNew } from './getApplianceIconHubNew';
import { monochromeIcons } from './monochromeIcons';
import { workingAnimations } from './workingAnimations';

// FRE with a refrigerator's series shows that the series counts only for REF. 'ov' proves that
// case matters, and 'constructor' that names inherited from Object are not found.
test.each([
  ['VE', undefined, 'icon.hvac.erv', 'ERV'],
  ['WD', undefined, 'icon.wash.applinace-wm', 'WM'],
  ['TD', undefined, 'icon.wash.applinace-wm', 'TD'],
  ['AC_GROUP', undefined, 'icon.hvac.air-conditioner-double', 'AC'],
  ['RVC', undefined, 'icon.cook.q-uenix', undefined],
  ['FRE', 'tirrovaneUpright', 'icon.cool.fre-appliance', 'FRE'],
  ['REF', undefined, 'icon.cool.ref-appliance', 'REF'],
  ['REF', 'monodoorFreezer', 'icon.cool.freezer', 'FRE'],
  ['REF', 'tirrovaneUpright', 'icon.cool.fridge', 'REF'],
  ['ov', undefined, 'icon.cross.placeholder', undefined],
  ['constructor', undefined, 'icon.cross.placeholder', undefined],
  [undefined, undefined, 'icon.cross.placeholder', undefined],
])('%s of the series %s', (type, seriesVersion, icon, working) => {
  expect(getApplianceIconHubNew(type, seriesVersion)).toBe(icon);
  expect(getWorkingApplianceIconHubNew(type, seriesVersion)).toBe(working);
  // The name is wrapped in an array because a plain string with dots would be read as a path
  // through nested objects.
  expect(monochromeIcons).toHaveProperty([icon]);
  expect([undefined, ...Object.keys(workingAnimations)]).toContain(working);
});
