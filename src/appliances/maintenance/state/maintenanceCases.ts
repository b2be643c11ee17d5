import { request, settersOf } from '@/app/core/defineSlice';
import type { ProgramAdvice } from '@/services/model/records/programAdvice';
import type { ServiceName } from '@/services/model/storedFile';
import type { SnapAndDryChoice } from '../../model/snapAndDryQuery';
import type { DisenrollmentRequest } from '../model/DisenrollmentRequest';

/** Where an appliance's way out of the detergent-tank pass stands. */
export type TransitionStatus = 'STARTED' | 'COMPLETED' | 'ACKNOWLEDGED';

/** Requests whose result the person waits for; 'providers', 'questions' and 'suggestion' only read data. */
export type Change =
  | 'name'
  | 'purchaseDate'
  | 'parameters'
  | 'removal'
  | 'group'
  | 'favourite'
  | 'reminder'
  | 'provider'
  | 'providers'
  | 'garment'
  | 'questions'
  | 'suggestion';

export interface EnergyProvider {
  name?: string;
  /** It supplies the person's home. */
  selected?: boolean;
  category?: string;
  [field: string]: unknown;
}

export interface MaintenanceState {
  snapAndDryProgram: ProgramAdvice;
  jollyCycleParams: unknown;
  jollyCycleChoices: { selectedChoices?: unknown };
  suggestedJollyCycle: ProgramAdvice | null;
  energyProviders: readonly EnergyProvider[];
  /** Its name. */
  selectedEnergyProvider: string | null;
  energyEfficiencyDW: { programs?: readonly unknown[] } | null;
  /** The last request that failed, until the next attempt. */
  failedChange: Change | null;
}

export const maintenanceState: MaintenanceState = {
  snapAndDryProgram: {},
  jollyCycleParams: null,
  jollyCycleChoices: {},
  suggestedJollyCycle: null,
  energyProviders: [],
  selectedEnergyProvider: null,
  energyEfficiencyDW: null,
  failedChange: null,
};

/** Stores the payload in this field. */
const to = settersOf<MaintenanceState>();

/** The part of the appliances slice for suggested cycles, maintenance, energy, and removing an appliance. */
export const maintenanceCases = {
  storeSnapAndDryProgram: to('snapAndDryProgram'),
  storeJollyCycleParams: to('jollyCycleParams'),
  setGuidedCycleStarChoices: to('jollyCycleChoices'),
  storeSuggestedJollyCycle: to('suggestedJollyCycle'),
  storeEnergyProviders: to('energyProviders'),
  setSelectedEnergyProvider: to('selectedEnergyProvider'),
  storeEnergyEfficiencyDW: to('energyEfficiencyDW'),
  setFailedChange: to('failedChange'),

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
  getEnergyEfficiencyDW: (state: MaintenanceState) => state.energyEfficiencyDW,
  getFailedChange: (state: MaintenanceState) => state.failedChange,
};
