import { request, settersOf } from '@/app/core/defineSlice';
import type { ProgramAdvice } from '@/services/model/records/programAdvice';
import type { ServiceName } from '@/services/model/storedFile';
import type { SnapAndDryChoice } from '../../model/snapAndDryQuery';
import type { DisenrollmentRequest } from '../model/DisenrollmentRequest';

/** Where an appliance's way out of the detergent-tank pass stands. */
export type TransitionStatus = 'STARTED' | 'COMPLETED' | 'ACKNOWLEDGED';

/** Changes that a person waits for; 'favourites', 'providers', 'questions' and 'suggestion' are readings. */
export type Change =
  | 'name'
  | 'purchaseDate'
  | 'removal'
  | 'group'
  | 'favourite'
  | 'favourites'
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
  cleanCoilReminderAS: unknown;
  /** What the cloud hasn't taken, until the next attempt. */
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
  cleanCoilReminderAS: null,
  failedChange: null,
};

/** The field takes what comes. */
const to = settersOf<MaintenanceState>();

/** The part of the appliances slice that is about suggested cycles, care, energy, and taking leave of an appliance. */
export const maintenanceCases = {
  storeSnapAndDryProgram: to('snapAndDryProgram'),
  storeJollyCycleParams: to('jollyCycleParams'),
  setGuidedCycleStarChoices: to('jollyCycleChoices'),
  storeSuggestedJollyCycle: to('suggestedJollyCycle'),
  storeEnergyProviders: to('energyProviders'),
  setSelectedEnergyProvider: to('selectedEnergyProvider'),
  storeEnergyEfficiencyDW: to('energyEfficiencyDW'),
  storeCleanCoilReminderAS: to('cleanCoilReminderAS'),
  setFailedChange: to('failedChange'),

  retrieveSnapAndDryProgram: request<SnapAndDryChoice>(),
  retrieveJollyCycleParams: request(),
  retrieveSuggestedJollyCycle: request<{ selectedChoices?: { sel_choices?: unknown[] } }>(),
  getAsCleanCoilDustReminder: request(),
  putAsCleanCoilDustReminder: request(),
  retrieveEnergyProviders: request<string | undefined>(),
  setEnergyProvider: request<EnergyProvider>(),
  /** Takes the functional id of a dishwasher's program. */
  retrieveEnergyEfficiencyDW: request<number>(),
  downloadGenericFiles: request<{ key: string }>(),
  /** Keeps a file of the device with the appliance, such as its receipt. */
  uploadFile: request<{ macAddress: string; serviceName: ServiceName; file: string; isPdf?: boolean }>(),
  updateApplianceDvTransitionStatus: request<{ macAddress: string; status: TransitionStatus }>(),
  submitApplianceDisenrollment: request<DisenrollmentRequest>(),
};

export const maintenanceSelectors = {
  getSnapAndDryProgram: (state: MaintenanceState) => state.snapAndDryProgram,
  getJollyCycleParams: (state: MaintenanceState) => state.jollyCycleParams,
  getJollyCycleChoices: (state: MaintenanceState) => state.jollyCycleChoices,
  getSuggestedJollyCycle: (state: MaintenanceState) => state.suggestedJollyCycle,
  getEnergyProviders: (state: MaintenanceState) => state.energyProviders,
  getSelectedEnergyProvider: (state: MaintenanceState) => state.selectedEnergyProvider,
  getEnergyEfficiencyDW: (state: MaintenanceState) => state.energyEfficiencyDW,
  getCleanCoilReminderAS: (state: MaintenanceState) => state.cleanCoilReminderAS,
  getFailedChange: (state: MaintenanceState) => state.failedChange,
};
