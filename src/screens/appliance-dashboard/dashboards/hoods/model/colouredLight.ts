/*
 * Converts between the app's colour with a brightness and the single colour that a hood knows.
 * Dimming darkens each channel; reading back searches the options for the nearest result.
 */
import { numbersOf } from '@/_shared/blocks/option-drawer/model/numberRange';
import { hexOf } from '@/app/core/hexOf';

export const hoodRgbColors = [
  { title: 'HO.RGB_CONTROLLER.WHITE', color: '#ffffff' },
  { title: 'HO.RGB_CONTROLLER.RED', color: '#e5524e' },
  { title: 'HO.RGB_CONTROLLER.GREEN', color: '#6cdb59' },
  { title: 'HO.RGB_CONTROLLER.BLUE', color: '#276ee6' },
  { title: 'HO.RGB_CONTROLLER.ORANGE', color: '#f77a2e' },
  { title: 'HO.RGB_CONTROLLER.YELLOW', color: '#ffe538' },
  { title: 'HO.RGB_CONTROLLER.DARK_BLUE', color: '#00296e' },
  { title: 'HO.RGB_CONTROLLER.PURPLE', color: '#6e0ca1' },
] as const;

/** In percent. */
export const BRIGHTNESS = { min: 10, max: 100, step: 10 };

/**
 * `color` stays undimmed; the brightness is applied only when converting.
 */
export interface ColouredLight {
  title: string;
  color: string;
  brightness: number;
}

export const FULL_WHITE: ColouredLight = { ...hoodRgbColors[0], brightness: BRIGHTNESS.max };

/**
 * Takes six digits without the leading '#', and gives red, green and blue from 0 to 255.
 */
const channelsOf = (digits: string) => [0, 2, 4].map((at) => Number.parseInt(digits.slice(at, at + 2), 16));

/**
 * Red '#e5524e' at 50 percent: 229, 82 and 78 become 115, 41 and 39, which is '732927' in
 * hexadecimal.
 */
const dimmed = ({ color, brightness }: ColouredLight) =>
  channelsOf(color.slice(1)).map((channel) => Math.round((channel * brightness) / 100));

/**
 * The value of `rgbLightColors`. A hood has no parameter for brightness, so a dimmed light is sent as a darker colour.
 */
export const rgbValueOf = (light: ColouredLight) => hexOf(dimmed(light));

/** The option that is closest to the colour reported by a hood. */
export function colouredLightOf(reported = ''): ColouredLight | undefined {
  // Accepts the digits with or without '#', in either case. Anything else gives undefined.
  const digits = /^#?([\da-f]{6})$/i.exec(reported)?.[1];
  if (!digits) return undefined;
  const channels = channelsOf(digits);
  const distance = (light: ColouredLight) => Math.hypot(...dimmed(light).map((own, at) => own - channels[at]!));
  // Tries each colour at each brightness, as rounding and foreign colours rule out an exact
  // reversal. On a tie the earlier option stays.
  return hoodRgbColors
    .flatMap((colour) => numbersOf(BRIGHTNESS).map((brightness): ColouredLight => ({ ...colour, brightness })))
    .reduce((nearest, light) => (distance(light) < distance(nearest) ? light : nearest));
}
