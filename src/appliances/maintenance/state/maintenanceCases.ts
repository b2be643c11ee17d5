import type { PayloadAction } from '@reduxjs/toolkit';
import { request, settersOf } from '@/app/core/defineSlice';
import type { ProgramAdvice } from '@/services/model/records/programAdvice';
import type { ServiceName } from '@/services/model/storedFile';
import type { SnapAndDryChoice } from '../../model/snapAndDryQuery';
import type { DisenrollmentRequest } from '../model/DisenrollmentRequest';

/** Where an appliance's way out of the detergent-tank pass stands. */
export type TransitionStatus = 'STARTED' | 'COMPLETED' | 'ACKNOWLEDGED';

/** What a page asks for before it has anything to show. */
type Reading = 'providers' | 'questions' | 'suggestion';

export interface EnergyProvider {
  name?: string;
  /** It supplies the person's home. */
  selected?: boolean;
  category?: string;
  [field: string]: unknown;
}

interface ProgramClasses {
  programs?: readonly unknown[];
}

export interface MaintenanceState {
  snapAndDryProgram: ProgramAdvice;
  jollyCycleParams: unknown;
  jollyCycleChoices: { selectedChoices?: unknown };
  suggestedJollyCycle: ProgramAdvice | null;
  energyProviders: readonly EnergyProvider[];
  /** Its name. */
  selectedEnergyProvider: string | null;
  /** The energy classes of dishwashers' programs, by MAC address. */
  programClasses: Record<string, ProgramClasses | null | undefined>;
  /** The last one that failed, until the next attempt. */
  failedReading: Reading | null;
}

export const maintenanceState: MaintenanceState = {
  snapAndDryProgram: {},
  jollyCycleParams: null,
  jollyCycleChoices: {},
  suggestedJollyCycle: null,
  energyProviders: [],
  selectedEnergyProvider: null,
  programClasses: {},
  failedReading: null,
};

/** Stores the payload in this field. */
const to = settersOf<MaintenanceState>();

type WithActive = MaintenanceState & { activeApplianceId: string | null };

/** The part of the appliances slice for suggested cycles, maintenance, energy, and removing an appliance. */
export const maintenanceCases = {
  storeSnapAndDryProgram: to('snapAndDryProgram'),
  storeJollyCycleParams: to('jollyCycleParams'),
  setGuidedCycleStarChoices: to('jollyCycleChoices'),
  storeSuggestedJollyCycle: to('suggestedJollyCycle'),
  storeEnergyProviders: to('energyProviders'),
  setSelectedEnergyProvider: to('selectedEnergyProvider'),
  storeEnergyEfficiencyDW(state: WithActive, { payload }: PayloadAction<ProgramClasses | null>) {
    if (state.activeApplianceId !== null) state.programClasses[state.activeApplianceId] = payload;
  },
  setFailedReading: to('failedReading'),

  retrieveSnapAndDryProgram: request<SnapAndDryChoice>(),
  retrieveJollyCycleParams: request(),
  retrieveSuggestedJollyCycle: request<{ selectedChoices?: { sel_choices?: unknown[] } }>(),
  retrieveEnergyProviders: request<string | undefined>(),
  setEnergyProvider: request<EnergyProvider>(),
  /** Takes the functional id of a dishwasher's program. */
  retrieveEnergyEfficiencyDW: request<number>(),
  downloadGenericFiles: request<{ key: string }>(),
  /** Uploads a file for the appliance, such as its receipt. */
  uploadFile: request<{ macAddress: string; serviceName: ServiceName; file: string; isPdf?: boolean }>(),
  updateApplianceDvTransitionStatus: request<{ macAddress: string; status: TransitionStatus }>(),
  submitApplianceDisenrollment: request<DisenrollmentRequest>(),
};

export const maintenanceSelectors = {
  getSnapAndDryProgram: (state: MaintenanceState) => state.snapAndDryProgram,
  getJollyCycleParams: (state: MaintenanceState) => state.jollyCycleParams,
  getSuggestedJollyCycle: (state: MaintenanceState) => state.suggestedJollyCycle,
  getEnergyProviders: (state: MaintenanceState) => state.energyProviders,
  getSelectedEnergyProvider: (state: MaintenanceState) => state.selectedEnergyProvider,
  getEnergyEfficiencyDW: (state: WithActive) => state.programClasses[state.activeApplianceId ?? ''],
  getFailedReading: (state: MaintenanceState) => state.failedReading,
};
