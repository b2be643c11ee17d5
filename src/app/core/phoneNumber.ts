/**
 * What is dialled before a number only within its country, where that isn't a 0. Italy and a few others have none: their
 * numbers keep a first 0.
 */
const TRUNK_PREFIXES: Record<string, string | undefined> = {
  '+36': '06',
  '+39': '',
  '+225': '',
  '+229': '',
  '+242': '',
  '+378': '',
};

const withoutTrunk = (prefix: string, number: string) => {
  // Many write the 1 that is dialled there, and no area code begins with either digit.
  if (prefix === '+1') return number.replace(/^[01]/, '');
  const trunk = TRUNK_PREFIXES[prefix] ?? '0';
  return number.startsWith(trunk) ? number.slice(trunk.length) : number;
};

/** As a phone dials it. After the country's prefix, the 0 of "+49 (0)89" is only there for callers within the country. */
export const dialled = (written: string) =>
  written
    .replace(/[\s\p{Cf}\p{Pd}./]/gu, '')
    .replace(/^\(?(\+|00)(\d{1,3})\)?\((\d+)\)/, (_, sign: string, country: string, digits: string) =>
      [sign, country, withoutTrunk(`+${country}`, digits)].join(''),
    );

/**
 * A typed phone number as it's stored: as it's dialled, without what stands between its digits. That may be invisible,
 * as in numbers copied from a phone's contacts. Letters stay, since they make it invalid.
 */
export const bareNumber = (typed: string) => dialled(typed).replace(/[^\p{L}\p{N}+]/gu, '');

export const isPhoneNumber = (typed: string) => /^\+?\d{6,15}$/.test(bareNumber(typed));

/** The part of a typed number that follows the country's prefix, such as "+49". */
export function numberAfter(prefix: string, typed: string) {
  const number = bareNumber(typed).replace(/^00/, '+');
  return withoutTrunk(prefix, prefix && number.startsWith(prefix) ? number.slice(prefix.length) : number);
}
