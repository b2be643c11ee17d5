/*
 * Holds the drawing and text keys for each outdoor configuration and recognises configurations in
 * stored or fetched data. Both outdoor unit pages put raw values through the lookup first, so that
 * they index the table only with known keys.
 */
import { OneToNSvg, OneToOneSvg, OneToTwoSvg } from '@/generated/icons/airConditioner';
import { UnitConfiguration } from '@/services/configuration/model/configEnums';

export const configList = {
  [UnitConfiguration.OneToOne]: {
    svg: OneToOneSvg,
    title: 'AC.UNIT_CONFIGURATION.1_TO_1_TITLE',
    description: 'AC.UNIT_CONFIGURATION.1_TO_1_DESCRIPTION',
  },
  [UnitConfiguration.OneToTwo]: {
    svg: OneToTwoSvg,
    title: 'AC.UNIT_CONFIGURATION.1_TO_2_TITLE',
    description: 'AC.UNIT_CONFIGURATION.1_TO_2_DESCRIPTION',
  },
  [UnitConfiguration.OneToN]: {
    svg: OneToNSvg,
    title: 'AC.UNIT_CONFIGURATION.1_TO_N_TITLE',
    description: 'AC.UNIT_CONFIGURATION.1_TO_N_DESCRIPTION',
  },
};

/** Finds a configuration by its code or by an entry of the cloud's list. */
export function configurationOf(entry: unknown) {
  // The null check is needed because typeof null is 'object' and the in operator throws on null.
  const code = typeof entry === 'object' && entry !== null && 'id' in entry ? entry.id : entry;
  // The comparison is strict and does no conversion. Anything unknown, including null and
  // undefined, gives undefined.
  return Object.values(UnitConfiguration).find((known) => known === code);
}
