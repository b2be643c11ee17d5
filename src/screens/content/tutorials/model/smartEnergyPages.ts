import { translate } from '@/app/core/translate';
import type { SmartSolar } from '@/services/configuration/model/Configuration';
import { isProvider, ProviderType } from '@/services/configuration/model/configEnums';
import { numbered, pictureAsset, type StepTable } from './stepAssets';

export const stepsDataSmartSolar: StepTable = (assets) =>
  numbered(2, (n) => ({
    ...pictureAsset(assets, `TUTORIALS.SMART_SOLAR.STEP_0${n}`),
    title: translate(`TUTORIAL.SMART_SOLAR.STEP_${n}_TITLE`),
    description: translate(`TUTORIAL.SMART_SOLAR.STEP_${n}_DESCRIPTION`),
  }));

export const stepsDataSmartTariff: StepTable = (assets) =>
  numbered(2, (n) => ({
    ...pictureAsset(assets, `TUTORIALS.SMART_TARIFF.STEP_0${n}`),
    title: translate(`TUTORIAL.SMART_TARIFF.STEP_${n}_TITLE`),
    description: translate(`TUTORIAL.SMART_TARIFF.STEP_${n}_DESCRIPTION`),
  }));

export const stepsDataSmartEnergyStart: StepTable = (assets) =>
  numbered(2, (n) => ({
    ...pictureAsset(assets, `TUTORIALS.SMART_SOLAR.STEP_0${n}`),
    title: translate(`TUTORIAL.SMART_ENERGY_START.STEP_${n}_TITLE`),
    description: translate(`TUTORIAL.SMART_ENERGY_START.STEP_${n}_DESCRIPTION`),
  }));

/** The pages that fit what the person's energy providers offer. */
export function smartEnergyPagesOf(providers: SmartSolar['providers'] = []): StepTable {
  const has = (provider: ProviderType) => providers.some(({ name }) => isProvider(name, provider));
  if (has(ProviderType.EDISON)) return stepsDataSmartSolar;
  return has(ProviderType.EDF) ? stepsDataSmartEnergyStart : stepsDataSmartTariff;
}
