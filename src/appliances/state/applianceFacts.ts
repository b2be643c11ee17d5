import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { isInError } from '../model/applianceErrors';
import { isDW, isInverter, isWC } from '../model/ApplianceType';
import { cabinetOf } from '../model/cabinets';
import type { ModelAttributes } from '../model/ModelAttributes';
import type { ParameterName } from '../model/ParameterName';
import { CookingSeriesVersion } from '../model/series';
import {
  getActiveApplianceLastShadowParameters,
  getActiveApplianceSeriesVersion,
  getActiveApplianceType,
  getMappedAttributes,
  getSettingsSetParameters,
  getStartProgram,
} from './activeAppliance';
import { appliancesSlice } from './appliancesSlice';

const { getActiveAppliance, getAppliances } = appliancesSlice.selectors;

/** Properties of the open appliance that its type alone doesn't determine. All are false without an open appliance. */
const isOfType = (isIt: (type: string | undefined) => boolean) => (state: AppState) =>
  isIt(getActiveApplianceType(state));

const isOfVersion = (...versions: string[]) => {
  const names = new Set<string | undefined>(versions);
  return (state: AppState) => names.has(getActiveApplianceSeriesVersion(state));
};

export const getIsDW = isOfType(isDW);
export const getIsWC = isOfType(isWC);

export const getCabinet = (state: AppState) =>
  cabinetOf(getActiveApplianceSeriesVersion(state), getSettingsSetParameters(state)?.parameters);
export const getIsUpright = (state: AppState) => getCabinet(state) === 'convertible';
export const getIsKestova2d = (state: AppState) => getActiveAppliance(state)?.series === 'kestova2d';
/** Its programs name the zones for which they are. */
export const getIsChiller = (state: AppState) =>
  Object.values(getStartProgram(state) ?? {}).some((program) =>
    program?.ancillaryParameters?.zone?.enumValues?.includes('chiller'),
  );
/** Ovens of the steam range. */
export const getIsBrumafell = isOfVersion(
  CookingSeriesVersion.ZT4_BRUMA_FELL_KNOB,
  CookingSeriesVersion.ZT4_BRUMA_FELL_NO_KNOB,
);
/** The model's attribute `probe` is the number of cooking probes that it takes. */
export const getSupportsOnlyOneProbe = (state: AppState) => getMappedAttributes(state).probe === '1';
export const getSupportsTwoProbes = (state: AppState) => getMappedAttributes(state).probe === '2';

/** Reported values take precedence over the model's attributes. */
const attributeOf = (name: ParameterName & keyof ModelAttributes) => (state: AppState) =>
  (getActiveAppliance(state)?.attributes?.[name] as string | undefined) ??
  getActiveApplianceLastShadowParameters(state)?.[name]?.parNewVal ??
  getMappedAttributes(state)[name] ??
  '';

/** The MAC address of an oven's camera; an empty string without one. */
export const getIntegratedCameraMacAddress = attributeOf('cewMacAddress');

/** The progress of the appliance's own firmware update: "1" when it's finished. */
export const getEppParserSetAttribute = createSelector([attributeOf('eppParserSet')], (parValue) =>
  parValue ? { parName: 'eppParserSet', parValue } : undefined,
);

export function getHasError(state: AppState): boolean {
  const appliance = getActiveAppliance(state);
  return appliance !== undefined && isInError(appliance);
}

const findOfType = (isIt: (type: string) => boolean) => (state: AppState) =>
  Object.values(getAppliances(state)).find(({ applianceTypeName }) => isIt(applianceTypeName));

export const getInverter = findOfType(isInverter);
