/*
 * Renders the generated icons to static markup and inspects it with regular expressions. `draw`
 * extracts the root's frame and the paint of each path, which two tables of cases compare for
 * sizes and colours. The other tests cover props that must not reach the page, gradient ids,
 * unknown names, named icons and the choice of brand pictures.
 */
import type { ComponentType } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test, vi } from 'vitest';
import { logger } from '@/app/core/logger';
import * as pictures from '@/generated/icons/appliancePictures';
import * as kit from '@/generated/icons/kit';
import * as laundry from '@/generated/icons/laundry';
import * as oven from '@/generated/icons/oven';
import * as refrigerator from '@/generated/icons/refrigerator';
import * as robot from '@/generated/icons/robot';
import * as signs from '@/generated/icons/signs';
import * as tv from '@/generated/icons/tv';
import * as waterHeater from '@/generated/icons/waterHeater';
import * as wine from '@/generated/icons/wine';
import { FilterAppliedSvg, Porthole } from './GradientPictures';
import { KitIcon, type KitIconName } from './KitIcon';
import { getApplianceIconHub } from './appliancePictures';
import { getIconList } from './getIconList';
import type { IconProps } from './model/IconData';

/**
 * Merged so that a case can refer to an icon by name. If two modules exported the same name, the
 * later spread would win.
 */
const icons = {
  ...kit,
  ...laundry,
  ...oven,
  ...pictures,
  ...refrigerator,
  ...robot,
  ...signs,
  ...tv,
  ...waterHeater,
  ...wine,
};
type IconName = keyof typeof icons;
const iconOf = (name: IconName) => icons[name] as ComponentType<IconProps>;

/** The attributes of the drawing's root, and the paints of its layers from back to front. */
function draw(element: React.ReactElement) {
  const svg = renderToStaticMarkup(element);
  // The space before the name stops 'width' from matching inside 'stroke-width', and the anchor
  // keeps the search within the root's tag.
  const attribute = (name: string) => new RegExp(`^<svg[^>]*? ${name}="([^"]*)"`).exec(svg)?.[1];
  // The stroke is tried first, because a path of lines also has fill="none", which would hide its
  // real colour.
  const paints = [...svg.matchAll(/<path[^>]*?>/g)].map(
    ([path]) => /stroke="([^"]*)"/.exec(path)?.[1] ?? /fill="([^"]*)"/.exec(path)?.[1],
  );
  // `join` turns an undefined attribute into an empty string, so a frame such as '48 | 40 | '
  // means that there is no viewBox.
  return { svg, attribute, paints, frame: [attribute('width'), attribute('height'), attribute('viewBox')].join(' | ') };
}

// For DWTIconTreskSvg, `takes` lets only the width through: 40 sets both sides and the height of
// 80 is dropped. A `size` of 0 counts as missing, so BatteryLow stays at 40.
test.each<[IconName, IconProps, string]>([
  // Without a viewBox the drawing isn't scaled, only its canvas.
  ['EuroSymbol', { width: 48 }, '48 | 40 | '],
  ['EuroSymbol', { width: undefined, height: null }, '40 | 40 | '],
  ['Details', { width: 48 }, '48 | 48 | '],
  ['WiFiNoSignal', { width: 24, height: 30 }, '24 | 30 | 0 0 40 40'],
  ['CalendarEmpty', { width: 20 }, '20 | 21 | 0 0 40 41'],
  ['RemoveBottle', {}, '48 | 49 | 0 0 20 21'],
  ['RemoveBottle', { width: 20, height: 30 }, '20 | 30 | 0 0 20 21'],
  ['Waiting', { width: 100 }, '54 | 12 | '],
  ['BatteryLow', { size: 54 }, '54 | 54 | '],
  ['BatteryLow', { size: 0 }, '40 | 40 | '],
  ['DWTIconTreskSvg', { width: 40, height: 80 }, '40 | 40 | 0 0 60 60'],
  ['IconEmail', {}, '24 | 24 | 0 0 24 24'],
  ['IconApplianceMW', {}, '32 | 32 | 0 0 33 32'],
  ['IconApplianceWT', { width: 48 }, '48 | 32 | 0 0 33 32'],
  ['IconInventory', { viewBox: '0 0 9 9' }, '24 | 24 | 0 0 40 40'],
])('%s, given %o, has the frame %s', (name, props, frame) => {
  const Icon = iconOf(name);
  expect(draw(<Icon {...props} />).frame).toBe(frame);
});

// A hidden dot is still a path, painted 'none', so Notifications has two paints either way.
// CornerRobot knows the name 'white' but not the value '#FFFFFF', which gets the default.
// 'constructor' checks that inherited object members don't pass for colour names.
test.each<[IconName, IconProps & { disabled?: boolean }, string[]]>([
  ['Flag', { color: '' }, ['#313131']],
  ['DropNew', {}, ['#313131']],
  ['ActionPowerOn', {}, ['none']],
  ['FilterIcon', { style: [{ margin: 4 }, { color: 'red' }] }, ['red']],
  ['FilterIcon', { color: 'blue', style: { color: 'red' } }, ['blue']],
  ['CalendarPlus', { color: '#000000' }, ['rgb(0, 0, 0)']],
  ['Notifications', {}, ['#424242', 'none']],
  ['Notifications', { showDot: true }, ['#424242', '#EC2426']],
  ['IconFullBattery', { dot: true }, ['#313131', '#EC2426']],
  ['TvMenuIcon', { fill: 'none', color: 'red' }, ['none', 'red']],
  ['SweetDessert', { fill: 'green' }, ['green']],
  ['SweetDessert', { fill: 'green', color: 'red' }, ['red']],
  ['ShoppingListItemIcon', { editMode: true }, ['none', '#313131']],
  ['CornerRobot', { color: 'white' }, ['#F4F3EF']],
  ['CornerRobot', { color: '#FFFFFF' }, ['#313131']],
  ['DetergentAutodose', { disabled: true, reversed: true, hideCircle: true }, ['#808080', '#808080', 'none', 'none']],
  ['RadioBlank', {}, ['#313131']],
  ['RadioBlank', { color: 'constructor' }, ['#313131']],
  ['RadioFill', { color: 'red-200' }, ['#0A648B']],
  ['RadioFill', { disabled: true }, ['#B0B0B0']],
  ['VolumeOff2', { color: '' }, ['#B0B0B0']],
  ['IconApplianceKT', { color: 'red-200', disabled: true }, ['#244766']],
  ['IconCommonInfo', { color: 'white-100' }, ['rgb(66, 66, 66)']],
])('%s, given %o, is painted %o', (name, props, paints) => {
  const Icon = iconOf(name);
  expect(draw(<Icon {...props} />).paints).toEqual(paints);
});

test('props that only icons use are not passed to the page, labels are', () => {
  const { svg } = draw(<laundry.GuidedWash editMode showDot scale={2} testID="mine" />);
  // The pattern looks for `scale="` as an attribute, since a transform may rightly contain
  // 'scale('.
  expect(svg).not.toMatch(/editMode|showDot|scale="/i);
  // The caller passed 'mine', but the icon's own test ID must win.
  expect(svg).toContain('data-testid="GuidedWash"');
  expect(svg).toContain('aria-label="GuidedWash"');
});

test('several gradients on a page don’t affect each other', () => {
  // The icons share one page because ids only collide within a document; the repeated Porthole is
  // the likeliest to clash with itself.
  const page = renderToStaticMarkup(
    <>
      <Porthole />
      <Porthole />
      <FilterAppliedSvg />
    </>,
  );
  const ids = [...page.matchAll(/ id="([^"]+)"/g)].map(([, id]) => id);
  const used = [...page.matchAll(/url\(#([^)]+)\)/g)].map(([, id]) => id);
  // If both Portholes used the same ids, the set would have fewer than five members.
  expect(new Set(ids).size).toBe(5);
  // Compares in order: every id is referenced exactly once, in the sequence in which the ids are
  // defined.
  expect(used).toEqual(ids);
});

test('an unknown name renders nothing and is logged once', () => {
  // Keeps the warnings out of the test's output and counts them.
  const warn = vi.spyOn(logger, 'warn').mockImplementation(() => {});
  for (const name of ['constructor', 'constructor', 'iconCommonMore'])
    expect(renderToStaticMarkup(<KitIcon name={name as KitIconName} />)).toBe('');
  // Three renders but two distinct names, as the repeated 'constructor' must not be logged again.
  expect(warn).toHaveBeenCalledTimes(2);
  expect(draw(<KitIcon name="iconsProgramsDetergentDust" />).paints).toHaveLength(1);
});

test('named icons take width and colour, and keep their proportions', () => {
  const bottle = draw(getIconList(20, '#0A648B').removeBottle);
  // A width of 20 gives a height of 21, matching the viewBox of 20 by 21; the first paint is that
  // of the rearmost layer.
  expect([bottle.frame, bottle.paints[0]]).toEqual(['20 | 21 | 0 0 20 21', '#0A648B']);
  // Without arguments the width is undefined and gets filtered out, so the icon's own 40 applies.
  expect(draw(getIconList().mute).frame).toBe('40 | 40 | 0 0 40 40');
});

// 'drusev' has no drawings of its own and an undefined brand names none, so both fall back to the
// Mordan pictures.
test.each([
  ['DW', 'drusev', pictures.MordanDishWasherIcon],
  ['WM', 'pelva', pictures.PelvaWashingMachineIcon],
  ['TD', undefined, pictures.MordanDryerIcon],
])('the picture of %s by %s', (type, brand, Picture) => {
  expect(draw(getApplianceIconHub(type, brand)).svg).toBe(draw(<Picture />).svg);
});
