import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { InverterPreset, PresetAddress, PresetWrite, RuleEngineRecord } from '@/services/model/records/scenarios';

export const ENERGY_STATE_KEY = 'energy';

export const EnergyActionType = {
  UPSERT_INVERTER_APPLIANCE_PRESETS: 'UPSERT_INVERTER_APPLIANCE_PRESETS',
  RETRIEVE_INVERTER_PRESETS: 'RETRIEVE_INVERTER_PRESETS',
  RETRIEVE_INVERTER_APPLIANCE_PRESETS: 'RETRIEVE_INVERTER_APPLIANCE_PRESETS',
  RETRIEVE_RULES_ENGINE_PRESETS: 'RETRIEVE_RULES_ENGINE_PRESETS',
  DELETE_INVERTER_APPLIANCE_PRESETS: 'DELETE_INVERTER_APPLIANCE_PRESETS',
  UPSERT_RULE_ENGINE_USER_PRESET: 'UPSERT_RULE_ENGINE_USER_PRESET',
  RETRIEVE_RULE_ENGINE_INVERTER_PRESET: 'RETRIEVE_RULE_ENGINE_INVERTER_PRESET',
  UPDATE_RULE_ENGINE_USER_PRESET: 'UPDATE_RULE_ENGINE_USER_PRESET',
} as const;

/** How a reading has ended; nothing while the first is under way. */
type Reading = 'read' | 'failed' | undefined;

interface EnergyState {
  inverter: {
    /** The scenario that a person is putting together, over several pages. */
    upsertPayload?: PresetWrite<InverterPreset>;
    presets: readonly InverterPreset[];
    ruleEngines: RuleEngineRecord[];
  };
  linking: { checkUnlinking: boolean };
  /** Of the appliance whose dashboard is open, and of no other. */
  currentScenario: RuleEngineRecord | null;
  scenarioOwner?: string;
  readings: { presets?: Reading; scenario?: Reading };
  /** The rules are read for each appliance by itself: by MAC address. */
  ruleReadings: Record<string, Reading>;
}

const initialState: EnergyState = {
  inverter: { presets: [], ruleEngines: [] },
  linking: { checkUnlinking: false },
  currentScenario: null,
  readings: {},
  ruleReadings: {},
};

function forget(state: EnergyState) {
  state.currentScenario = null;
  state.scenarioOwner = undefined;
  state.readings.scenario = undefined;
}

/** The inverter as the manager of other appliances' energy. */
export const energySlice = defineSlice({
  name: ENERGY_STATE_KEY,
  initialState,
  actionTypes: 'asWritten',
  oddTypes: {
    upsertInverterAppliancePresets: EnergyActionType.UPSERT_INVERTER_APPLIANCE_PRESETS,
    retrieveInverterPresets: EnergyActionType.RETRIEVE_INVERTER_PRESETS,
    retrieveInverterAppliancePresets: EnergyActionType.RETRIEVE_INVERTER_APPLIANCE_PRESETS,
    retrieveRulesEnginePresets: EnergyActionType.RETRIEVE_RULES_ENGINE_PRESETS,
    deleteInverterAppliancePresets: EnergyActionType.DELETE_INVERTER_APPLIANCE_PRESETS,
    createScenario: EnergyActionType.UPSERT_RULE_ENGINE_USER_PRESET,
    retrieveScenario: EnergyActionType.RETRIEVE_RULE_ENGINE_INVERTER_PRESET,
    updateScenario: EnergyActionType.UPDATE_RULE_ENGINE_USER_PRESET,
  },
  reducers: {
    upsertInverterAppliancePresets: request<PresetWrite<InverterPreset>>(),
    retrieveInverterPresets: request<Pick<PresetAddress, 'inverterMacAddress'>>(),
    retrieveInverterAppliancePresets: request<PresetAddress>(),
    retrieveRulesEnginePresets: request<PresetAddress>(),
    deleteInverterAppliancePresets: request<PresetAddress>(),
    createScenario: request<PresetWrite<RuleEngineRecord>>(),
    retrieveScenario(state, { payload }: PayloadAction<PresetAddress>) {
      if (state.scenarioOwner !== payload.applianceMacAddress) forget(state);
      state.scenarioOwner = payload.applianceMacAddress;
    },
    updateScenario: request<PresetWrite<RuleEngineRecord>>(),

    setUpsertPayload(state, { payload }: PayloadAction<PresetWrite<InverterPreset> | undefined>) {
      state.inverter.upsertPayload = payload;
    },
    storeInverterPresets(state, { payload }: PayloadAction<readonly InverterPreset[]>) {
      state.inverter.presets = payload;
      state.readings.presets = 'read';
    },
    storeRuleEngines({ inverter: { ruleEngines } }, { payload }: PayloadAction<readonly RuleEngineRecord[]>) {
      for (const record of payload) {
        const place = ruleEngines.findIndex(({ SK }) => SK === record.SK);
        ruleEngines[place < 0 ? ruleEngines.length : place] = record;
      }
    },
    setRuleReading(state, { payload }: PayloadAction<{ applianceMacAddress: string; reading: Reading }>) {
      state.ruleReadings[payload.applianceMacAddress] = payload.reading;
    },
    /** On from the service's answer to an unlinking until the home has told of it. */
    setCheckUnlinking(state, { payload }: PayloadAction<boolean>) {
      state.linking.checkUnlinking = payload;
    },
    setCurrentScenario(state, { payload }: PayloadAction<RuleEngineRecord | null>) {
      state.currentScenario = payload;
      state.readings.scenario = 'read';
    },
    forgetScenario: forget,
    readingFailed(state, { payload }: PayloadAction<keyof EnergyState['readings']>) {
      state.readings[payload] = 'failed';
    },
  },
  selectors: {
    getEnergyState: (state) => state,
    getInverterState: (state) => state.inverter,
    getUpsertPayload: (state) => state.inverter.upsertPayload,
    getInverterPresets: (state) => state.inverter.presets,
    getRuleEngines: (state) => state.inverter.ruleEngines,
    getCurrentScenario: (state) => state.currentScenario,
    getScenarioOwner: (state) => state.scenarioOwner,
    getCheckUnlinking: (state) => state.linking.checkUnlinking,
    getPresetsReading: (state) => state.readings.presets,
    getRuleReadings: (state) => state.ruleReadings,
    getScenarioReading: (state) => state.readings.scenario,
  },
});
