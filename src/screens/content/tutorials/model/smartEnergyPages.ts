/*
 * Builds the two-page tutorials on smart energy and chooses one by the person's providers. The
 * tables are functions, so texts are translated when the pages are built, not on import.
 */
import { translate } from '@/app/core/translate';
import type { SmartSolar } from '@/services/configuration/model/Configuration';
import { isProvider, ProviderType } from '@/services/configuration/model/configEnums';
import { numbered, pictureAsset, type StepTable } from './stepAssets';

/**
 * For 'SMART_ENERGY_START' with the pictures of 'SMART_SOLAR', page 1 takes
 * `TUTORIALS.SMART_SOLAR.STEP_01` and `TUTORIAL.SMART_ENERGY_START.STEP_1_TITLE`.
 */
const twoSteps =
  (texts: string, pictures = texts): StepTable =>
  (assets) =>
    numbered(2, (n) => ({
      ...pictureAsset(assets, `TUTORIALS.${pictures}.STEP_0${n}`),
      title: translate(`TUTORIAL.${texts}.STEP_${n}_TITLE`),
      description: translate(`TUTORIAL.${texts}.STEP_${n}_DESCRIPTION`),
    }));

export const stepsDataSmartSolar = twoSteps('SMART_SOLAR');
export const stepsDataSmartTariff = twoSteps('SMART_TARIFF');
export const stepsDataSmartEnergyStart = twoSteps('SMART_ENERGY_START', 'SMART_SOLAR');

/** The pages that fit what the person's energy providers offer. */
export function smartEnergyPagesOf(providers: SmartSolar['providers'] = []): StepTable {
  const has = (provider: ProviderType) => providers.some(({ name }) => isProvider(name, provider));
  // The order matters: EDISON wins if both are present. An empty or missing list ends at the
  // tariff pages.
  if (has(ProviderType.EDISON)) return stepsDataSmartSolar;
  return has(ProviderType.EDF) ? stepsDataSmartEnergyStart : stepsDataSmartTariff;
}
