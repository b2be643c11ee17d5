import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';

export type ModelQuery = { applianceType?: string; brand?: string; series?: string; seriesVersion?: string };
export type StepsQuery = ModelQuery & { category: string };
export type VideoTutorialQuery = ModelQuery & { lang: string };

export type ApplianceModel = ApplianceCommands['applianceModel'];

/** Serial numbers of this length belong to products whose manuals are filed under another code. */
const PLM_SERIAL_LENGTH = 20;

export function manualCodeOf({ serialNumber }: Appliance, model: ApplianceModel | undefined): string | undefined {
  const plmCode = model?.attributes?.find(({ parName }) => parName === 'plmCode')?.parValue;
  return (serialNumber?.length === PLM_SERIAL_LENGTH && plmCode) || model?.code;
}

/** Guides go by the control panel, which some series versions share with others. */
const controlFamilies = new Map<string | undefined, string>([
  ['dunel', 'dunelTouch'],
  ['zorTouch4.0Evo', 'zorTouch4.0'],
]);

export const modelQueryOf = ({ applianceTypeName, brand, series, seriesVersion }: Appliance): ModelQuery => ({
  applianceType: applianceTypeName,
  brand,
  series,
  seriesVersion,
});

/** Tells models apart; the same for all requests without one. */
export const subjectOf = ({ applianceType, brand, series, seriesVersion }: ModelQuery = {}) =>
  [applianceType, brand, series, seriesVersion].join();

export const guideQueryOf = (appliance: Appliance, brand?: string): ModelQuery => ({
  ...modelQueryOf(appliance),
  series: controlFamilies.get(appliance.seriesVersion) ?? appliance.series,
  brand: brand ?? appliance.brand,
});

export const getVideoTutorialPayload = (appliance: Appliance, lang: string): VideoTutorialQuery => ({
  ...modelQueryOf(appliance),
  lang,
});
