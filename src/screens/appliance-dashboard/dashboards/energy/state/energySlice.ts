/*
 * Keeps the inverter's presets, the rule records of other appliances and the scenario of one
 * appliance at a time. The retrieve, create, update and delete actions carry the address or data
 * of a request, while the store, set and failed actions write down what came of it. Next to the
 * results, a reading tells whether they were loaded or failed, so an empty list or a null scenario
 * can be told from one that is still pending. A scenario belongs to one owner and is dropped with
 * its reading when another appliance is asked for.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { InverterPreset, PresetAddress, PresetWrite, RuleEngineRecord } from '@/services/model/records/scenarios';

export const ENERGY_STATE_KEY = 'energy';

export const EnergyActionType = {
  UPSERT_INVERTER_APPLIANCE_PRESETS: 'UPSERT_INVERTER_APPLIANCE_PRESETS',
  RETRIEVE_INVERTER_PRESETS: 'RETRIEVE_INVERTER_PRESETS',
  RETRIEVE_RULES_ENGINE_PRESETS: 'RETRIEVE_RULES_ENGINE_PRESETS',
  DELETE_INVERTER_APPLIANCE_PRESETS: 'DELETE_INVERTER_APPLIANCE_PRESETS',
  UPSERT_RULE_ENGINE_USER_PRESET: 'UPSERT_RULE_ENGINE_USER_PRESET',
  RETRIEVE_RULE_ENGINE_INVERTER_PRESET: 'RETRIEVE_RULE_ENGINE_INVERTER_PRESET',
  UPDATE_RULE_ENGINE_USER_PRESET: 'UPDATE_RULE_ENGINE_USER_PRESET',
} as const;

/** The result of a request; undefined while the first one is pending. */
type Reading = 'read' | 'failed' | undefined;

interface EnergyState {
  inverter: {
    /** The scenario that is being created, over several pages. */
    upsertPayload?: PresetWrite<InverterPreset>;
    presets: readonly InverterPreset[];
    ruleEngines: RuleEngineRecord[];
  };
  linking: { checkUnlinking: boolean };
  /** For the appliance in `scenarioOwner`, whose dashboard is open. */
  currentScenario: RuleEngineRecord | null;
  /**
   * The MAC address last passed to `retrieveScenario`, or undefined once the scenario is
   * forgotten.
   */
  scenarioOwner?: string;
  readings: { presets?: Reading; scenario?: Reading };
  /** The rules are requested separately for each appliance. By MAC address. */
  ruleReadings: Record<string, Reading>;
}

const initialState: EnergyState = {
  inverter: { presets: [], ruleEngines: [] },
  linking: { checkUnlinking: false },
  currentScenario: null,
  readings: {},
  ruleReadings: {},
};

/**
 * The three fields are cleared together, so that a 'read' mark can't outlive the scenario it
 * stands for. It serves both as the reducer `forgetScenario` and as a step of `retrieveScenario`.
 */
function forget(state: EnergyState) {
  state.currentScenario = null;
  state.scenarioOwner = undefined;
  state.readings.scenario = undefined;
}

/** The inverter's control over other appliances. */
export const energySlice = defineSlice({
  name: ENERGY_STATE_KEY,
  initialState,
  actionTypes: 'asWritten',
  oddTypes: {
    upsertInverterAppliancePresets: EnergyActionType.UPSERT_INVERTER_APPLIANCE_PRESETS,
    retrieveInverterPresets: EnergyActionType.RETRIEVE_INVERTER_PRESETS,
    retrieveRulesEnginePresets: EnergyActionType.RETRIEVE_RULES_ENGINE_PRESETS,
    deleteInverterAppliancePresets: EnergyActionType.DELETE_INVERTER_APPLIANCE_PRESETS,
    createScenario: EnergyActionType.UPSERT_RULE_ENGINE_USER_PRESET,
    retrieveScenario: EnergyActionType.RETRIEVE_RULE_ENGINE_INVERTER_PRESET,
    updateScenario: EnergyActionType.UPDATE_RULE_ENGINE_USER_PRESET,
  },
  reducers: {
    upsertInverterAppliancePresets: request<PresetWrite<InverterPreset>>(),
    retrieveInverterPresets: request<Pick<PresetAddress, 'inverterMacAddress'>>(),
    retrieveRulesEnginePresets: request<PresetAddress>(),
    deleteInverterAppliancePresets: request<PresetAddress>(),
    createScenario: request<PresetWrite<RuleEngineRecord>>(),
    retrieveScenario(state, { payload }: PayloadAction<PresetAddress>) {
      // Asking again for the same appliance keeps its scenario and reading during the reload. With
      // owner A and 'read', a request for A changes nothing here, but one for B leaves null and an
      // undefined reading.
      if (state.scenarioOwner !== payload.applianceMacAddress) forget(state);
      // This has to follow `forget`, which clears the owner.
      state.scenarioOwner = payload.applianceMacAddress;
    },
    updateScenario: request<PresetWrite<RuleEngineRecord>>(),

    setUpsertPayload(state, { payload }: PayloadAction<PresetWrite<InverterPreset> | undefined>) {
      state.inverter.upsertPayload = payload;
    },
    // The whole list is replaced, unlike in `storeRuleEngines`. An empty list still counts as
    // read.
    storeInverterPresets(state, { payload }: PayloadAction<readonly InverterPreset[]>) {
      state.inverter.presets = payload;
      state.readings.presets = 'read';
    },
    // Merges the records into the present ones, as the rules of each appliance arrive separately.
    // Records missing from the payload stay, so an empty payload removes nothing. The array taken
    // out of the state is still its draft, so writing to its elements updates the state.
    storeRuleEngines({ inverter: { ruleEngines } }, { payload }: PayloadAction<readonly RuleEngineRecord[]>) {
      for (const record of payload) {
        // A record is the same one only if both `SK` and `macAddress` match.
        const place = ruleEngines.findIndex(
          ({ SK, macAddress }) => SK === record.SK && macAddress === record.macAddress,
        );
        // With two records stored, an unknown one gets place -1 and is written at index 2, which
        // appends it. One found at place 0 replaces that element.
        ruleEngines[place < 0 ? ruleEngines.length : place] = record;
      }
    },
    // Kept by address, so a failure for one appliance leaves the readings of the others as they
    // are.
    setRuleReading(state, { payload }: PayloadAction<{ applianceMacAddress: string; reading: Reading }>) {
      state.ruleReadings[payload.applianceMacAddress] = payload.reading;
    },
    /** True from the response to an unlinking until the home has shown the result. */
    setCheckUnlinking(state, { payload }: PayloadAction<boolean>) {
      state.linking.checkUnlinking = payload;
    },
    // Null is a valid result: the scenario was read and there is none.
    setCurrentScenario(state, { payload }: PayloadAction<RuleEngineRecord | null>) {
      state.currentScenario = payload;
      state.readings.scenario = 'read';
    },
    forgetScenario: forget,
    // Only the mark changes. Data from an earlier successful reading stays in the state.
    readingFailed(state, { payload }: PayloadAction<keyof EnergyState['readings']>) {
      state.readings[payload] = 'failed';
    },
  },
  selectors: {
    getUpsertPayload: (state) => state.inverter.upsertPayload,
    getInverterPresets: (state) => state.inverter.presets,
    getRuleEngines: (state) => state.inverter.ruleEngines,
    getCurrentScenario: (state) => state.currentScenario,
    getScenarioOwner: (state) => state.scenarioOwner,
    getCheckUnlinking: (state) => state.linking.checkUnlinking,
    getPresetsReading: (state) => state.readings.presets,
    // An address without an entry gives undefined, which has the same meaning as pending.
    getRuleReadings: (state) => state.ruleReadings,
    getScenarioReading: (state) => state.readings.scenario,
  },
});
