/*
 * Narrows the state to the open appliance. One group of selectors reads fields from its record,
 * the other goes through `ofActive`, which looks up data stored by appliance id, such as its
 * commands. Further selectors build on these, and while no appliance is open they give undefined
 * or, for the mapped attributes, an object without the appliance's own values.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { mapApplianceAttributes } from '../model/ApplianceCommands';
import type { ModelAttributes } from '../model/ModelAttributes';
import { valuesIn } from '../model/parameterOf';
import { appliancesSlice } from './appliancesSlice';

const {
  getActiveAppliance,
  getActiveApplianceId,
  getCommandsOf,
  getAllApplianceTypeOptions,
  getStatusOf,
  getCommandProblemOf,
  getLastCommandsOf,
  getLastCommandsIncludingTolvitaste,
} = appliancesSlice.selectors;

/** Makes a selector of what is known by the id of an appliance or a group: that of the open one. */
export const ofActive =
  <Result>(select: (state: AppState, macAddress: string) => Result) =>
  (state: AppState) => {
    // Only the id is checked, not the record. For an id without a loaded appliance `select` is
    // still called and has to cope with that.
    const id = getActiveApplianceId(state);
    return id === null ? undefined : select(state, id);
  };

/** The data of the appliance whose dashboard is open; undefined if none is open. */
export const getActiveApplianceApplianceTypeName = (state: AppState) => getActiveAppliance(state)?.applianceTypeName;
/**
 * The same function under a shorter name, so both give identical results.
 */
export const getActiveApplianceType = getActiveApplianceApplianceTypeName;
export const getActiveApplianceBrand = (state: AppState) => getActiveAppliance(state)?.brand;
export const getActiveApplianceSeriesVersion = (state: AppState) => getActiveAppliance(state)?.seriesVersion;
export const getActiveApplianceApplianceConnectivity = (state: AppState) => getActiveAppliance(state)?.connectivity;
export const getActiveApplianceConnectionStatusCategory = (state: AppState) =>
  getActiveAppliance(state)?.connectionStatus?.category;
export const getApplianceUnitName = (state: AppState) => getActiveAppliance(state)?.unitName;
/**
 * What the appliance last reported, by parameter name. Each entry is an object with `parNewVal`,
 * not a bare value.
 */
export const getActiveApplianceLastShadowParameters = (state: AppState) =>
  getActiveAppliance(state)?.lastShadow?.parameters;

/**
 * Memoised, because mapping on each call could give components a new object each time. It is
 * calculated again only when the reported parameters are replaced by another object.
 */
export const getMappedShadowParameters = createSelector([getActiveApplianceLastShadowParameters], valuesIn);

export const activeApplianceStatus = ofActive(getStatusOf);
export const getActiveApplianceCommandProblem = ofActive(getCommandProblemOf);
export const getActiveApplianceCommands = ofActive(getCommandsOf);
export const getActiveApplianceLastCommands = ofActive(getLastCommandsOf);
/**
 * This selector takes no id and returns the commands of the appliances by id, so it is wrapped to
 * fit `ofActive`.
 */
export const getActiveApplianceLastCommandsIncludingTolvitaste = ofActive(
  (state, macAddress) => getLastCommandsIncludingTolvitaste(state)[macAddress],
);

/**
 * The model comes with the commands, so it is undefined until those have been loaded, even if the
 * appliance itself is known.
 */
export const currentApplianceModel = (state: AppState) => getActiveApplianceCommands(state)?.applianceModel;
/** The attributes of the model, and over them those that the appliance's own record has, such as how it's installed. */
export const getMappedAttributes = createSelector(
  [currentApplianceModel, (state: AppState) => getActiveAppliance(state)?.attributes],
  (model, own) => ({ ...mapApplianceAttributes(model?.attributes), ...(own as ModelAttributes | undefined) }),
);
export const getStartProgram = (state: AppState) => getActiveApplianceCommands(state)?.startProgram;
/**
 * These are the parameters of the settings command, which exist only if the loaded commands
 * include settings.
 */
export const getSettingsSetParameters = (state: AppState) => getActiveApplianceCommands(state)?.settings?.setParameters;

export const getCurrentApplianceTypeOptions = (state: AppState) => {
  const type = getActiveApplianceApplianceTypeName(state);
  // Without an open appliance the type is undefined and is returned as it is, which avoids a
  // lookup with an undefined key.
  return type && getAllApplianceTypeOptions(state)[type];
};
