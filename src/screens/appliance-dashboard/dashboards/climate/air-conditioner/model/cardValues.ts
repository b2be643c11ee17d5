/*
 * Turns a program's parameter values into the icons and texts of a card, in two steps.
 * `cardItemsOf` picks the values to show and drops those that are missing or switched off.
 * `mapCardValues` then looks up each item's entry in `cells`, which makes the icon and text from
 * the raw value. The items in between carry plain strings, so any combining of several parameters,
 * as for blades, has to happen in the first step.
 */
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import { NO_VALUE } from '@/app/core/units';
import * as icons from '@/generated/icons/airConditioner';
import type { CardItems } from './acCardEnums';
import { additionalParameters, directionText, mainParameters, valueText } from './acParameters';
import type { AdditionalEditableParameters, MainEditableParameters } from './acProgramEnums';
import { hasBlades, type AcUnit, type AirOutlet } from './AcUnit';
import type { AcValues } from './AcValues';
import { bladeParameter, bladePositionsOf, sharedPosition } from './blades';
import {
  bladePositionTitle,
  getDirectionFanRACFanOne,
  getPositionSvg,
  getHorizontalFanDirectionLabel,
  getVerticalFanDirectionLabel,
} from './directions';

export interface CardItem {
  name: CardItems;
  val: string;
}

type Cell = (val: string) => { icon: AnyIcon; text: string };

const setting =
  (name: MainEditableParameters): Cell =>
  (val) => ({ icon: mainParameters[name].icon, text: valueText(name, val) });

/**
 * Any value but '1' reads as off. `cardItemsOf` lists a mode only while it is '1', so the off text
 * is for items built elsewhere.
 */
const mode =
  (name: AdditionalEditableParameters): Cell =>
  (val) => {
    const { icon, title } = additionalParameters[name];
    const text = translate(title);
    return { icon, text: val === '1' ? text : translate('AC.PROGRAM_CARD.MODE_OFF', { mode: text }) };
  };

const cells: Record<CardItems, Cell> = {
  TEMPERATURE: setting('TEMPERATURE'),
  WIND_SPEED: setting('FAN_SPEED'),
  PRECISE_DEHUMIDIFICATION: setting('PRECISE_DEHUMIDIFICATION'),
  SILENT: mode('SILENT_MODE'),
  NIGHT_MODE: mode('NIGHT_MODE'),
  RAPID_MODE: mode('RAPID_MODE'),
  ECO_MODE: mode('ECO_MODE'),
  VERTICAL_SWING: (val) => ({
    icon: getPositionSvg(val, 'VERTICAL') ?? icons.VerticalFixed,
    text: val ? translate(getVerticalFanDirectionLabel(val)) : NO_VALUE,
  }),
  HORIZONTAL_SWING: (val) => ({
    icon: getPositionSvg(val, 'HORIZONTAL') ?? icons.HorizontalSwing0,
    text: val ? translate(getHorizontalFanDirectionLabel(val)) : NO_VALUE,
  }),
  // Several blades can't be shown as one value, so this item already has its text.
  CAC_BLADES: (text) => ({ icon: icons.Blade1UpCAC, text }),
  // '0' is a non-empty string, so it gets the title for fixed blades and not `NO_VALUE`.
  RAC_CASSETTE_FAN_DIRECTION: (val) => ({
    icon: getDirectionFanRACFanOne(val) ?? icons.VerticalFixed,
    text: val ? bladePositionTitle(Number(val)) : NO_VALUE,
  }),
};

export const mapCardValues = (items: readonly CardItem[]) =>
  items.map(({ name, val }) => ({ name, ...cells[name](val) }));

type Values = Partial<Record<CardItems, string | false>>;

const bothFlaps = (values: AcValues): Values => ({
  VERTICAL_SWING: values.windDirectionVertical,
  HORIZONTAL_SWING: values.windDirectionHorizontal,
});

/**
 * The outlet decides which parameters describe the air flow and under which item they appear. A
 * new outlet needs an entry here.
 */
const airFlow: Record<AirOutlet, (values: AcValues, unit: AcUnit) => Values> = {
  flaps: bothFlaps,
  slimDuct: bothFlaps,
  console: (values) => ({ VERTICAL_SWING: values.windDirectionVertical }),
  cassette: (values, unit) => ({ CAC_BLADES: directionText(values, unit) }),
  // One value stands for all blades here: with the blades at 2, 3, 3 and 3 the card shows 2.
  compactCassette: (values, unit) => ({
    RAC_CASSETTE_FAN_DIRECTION: sharedPosition(bladePositionsOf(values, unit)),
  }),
};

const isCardItem = (name: string): name is CardItems => name in cells;

/** A program's settings and active modes, as shown on a card. */
export function cardItemsOf(values: AcValues, unit: AcUnit, ecoMode?: string): CardItem[] {
  // The order of these keys is the order on the card. A unit with blades gets no air flow item
  // until the values contain its first blade; spreading `false` adds nothing.
  const shown: Values = {
    TEMPERATURE: values.tempSel,
    WIND_SPEED: values.windSpeed,
    ...((!hasBlades(unit) || bladeParameter(1) in values) && airFlow[unit.outlet](values, unit)),
    PRECISE_DEHUMIDIFICATION: values.humiditySel,
    NIGHT_MODE: values.silentSleepStatus === '1' && '1',
    SILENT: values.muteStatus === '1' && '1',
    RAPID_MODE: values.rapidMode === '1' && '1',
    ECO_MODE: ecoMode === '1' && '1',
  };
  return Object.keys(shown)
    .filter(isCardItem)
    .flatMap((name) => {
      // Undefined, `false` and empty strings are left out, but a '0' stays, as it can be a real
      // position.
      const val = shown[name];
      return val ? { name, val } : [];
    });
}
