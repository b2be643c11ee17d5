/*
 * Reduces what a unit reports, together with its connection, errors and schedules, to the one
 * state that the dashboard shows. `shownAcState` is the entry point: it picks the rules by
 * installation type and then lets a start planned by the energy provider replace most results.
 * Both sets of rules run through `stateOf`, which checks from the most to the least urgent and
 * returns the first match, so the order of its lines is the order of precedence.
 */
import type { ACInstallationType, ShadowParameters } from '@/appliances/model/Appliance';
import type { ParameterName } from '@/appliances/model/ParameterName';
import type { RacStates } from '@/appliances/model/phases/homePhases';
import { ErrorCategory } from '../../../refrigerators/model/ErrorCategory';
import { ACMachMode, type AcState, type CacStates } from './acStates';

/**
 * An undefined category counts as an error to show; only NONE and WARNING are held back.
 */
export const showErrorInDashboard = (category: ErrorCategory | undefined) =>
  category !== ErrorCategory.NONE && category !== ErrorCategory.WARNING;

/**
 * Passed on by position, so the two booleans at the end are easy to swap unnoticed.
 */
type Circumstances = [
  shadow: ShadowParameters | undefined,
  isConnected: boolean,
  errorCategory: ErrorCategory | undefined,
  isScheduled: boolean,
  isScheduledElsewhere: boolean,
];

/** Determines the state of a running unit: the first active switch in this order, else the mode. */
interface Running<State> {
  switches: readonly (readonly [ParameterName, State])[];
  fanOnly: State;
}

/**
 * Cooling and drying each have two codes. `undefined` in the type makes callers handle a mode that
 * isn't listed.
 */
const byMode: Readonly<Record<string, 'COOLING' | 'DRYING' | 'HEATING' | undefined>> = {
  [ACMachMode.COOLING_0]: 'COOLING',
  [ACMachMode.COOLING_1]: 'COOLING',
  [ACMachMode.DRYING_2]: 'DRYING',
  [ACMachMode.DRYING_3]: 'DRYING',
  [ACMachMode.HEATING]: 'HEATING',
};

function stateOf<State>({ switches, fanOnly }: Running<State>, ...circumstances: Circumstances) {
  const [shadow, isConnected, errorCategory, isScheduled, isScheduledElsewhere] = circumstances;
  // A parameter that isn't reported matches none of the codes below. A unit without `onOffStatus`
  // is therefore not treated as switched off.
  const reported = (name: ParameterName) => shadow?.[name]?.parNewVal ?? '';
  if (!isConnected) return 'NOT_CONNECTED';
  // The code '00' stands for no error. With a mere warning the check falls through, and the unit
  // keeps its ordinary state.
  if (reported('errors') && reported('errors') !== '00' && showErrorInDashboard(errorCategory)) return 'ERROR';
  // Has to come before the switches and the mode, which may still be reported while the unit is
  // off: `machMode=1 onOffStatus=0` is READY, not COOLING.
  if (reported('onOffStatus') === '0') return isScheduled || isScheduledElsewhere ? 'SCHEDULED' : 'READY';
  if (reported('10degreeHeatingStatus') === '1') return 'TEN_DEGREE_HEATING';
  const mode = reported('machMode');
  const isFanOnly = mode === ACMachMode.WORKING_5 || mode === ACMachMode.WORKING_6;
  // An active switch wins over the mode, so `healthMode=1 machMode=1` is PURIFYING for a room
  // unit. A mode that is neither listed nor fan-only, such as 7, ends as READY.
  return switches.find(([name]) => reported(name) === '1')?.[1] ?? byMode[mode] ?? (isFanOnly ? fanOnly : 'READY');
}

const room: Running<RacStates> = {
  switches: [
    ['selfCleaning56Status', 'MAINTENANCE'],
    ['selfCleaningStatus', 'MAINTENANCE'],
    ['healthMode', 'PURIFYING'],
    ['silentSleepStatus', 'NIGHT_MODE'],
  ],
  fanOnly: 'WORKING',
};
const commercial: Running<CacStates> = { switches: [['silentSleepStatus', 'SLEEPING']], fanOnly: 'FAN' };

export const getAcState = (...circumstances: Circumstances): RacStates => stateOf(room, ...circumstances);
export const getAcCacState = (...circumstances: Circumstances): CacStates => stateOf(commercial, ...circumstances);

export interface StateInputs {
  shadow: ShadowParameters | undefined;
  isConnected: boolean;
  errorCategory: ErrorCategory;
  installationType: ACInstallationType | undefined;
  /** The unit's next program comes from a solar scenario. */
  isScenarioNext: boolean;
  /** The next schedule, of the unit or of its group, is pending. */
  isScheduleNext: boolean;
  /** At least one schedule is enabled, maintenance schedules included. */
  hasActiveSchedule: boolean;
  /** The energy provider has scheduled a start. */
  isSmartGridScheduled: boolean;
}

/**
 * States that a start planned by the energy provider doesn't replace.
 */
const outranksSmartGrid = new Set<AcState>(['COOLING', 'HEATING', 'DRYING']);

/** The state shown on the unit's dashboard. */
export function shownAcState(inputs: StateInputs): AcState {
  const { shadow, isConnected, errorCategory, isScheduleNext, isSmartGridScheduled } = inputs;
  if (inputs.isScenarioNext) return 'SCHEDULED';
  // An enabled schedule that isn't pending matters for 'CAC' alone. Other types, and an undefined
  // one, pass false and stay READY when switched off.
  const state =
    inputs.installationType === 'CAC'
      ? getAcCacState(shadow, isConnected, errorCategory, isScheduleNext, inputs.hasActiveSchedule)
      : getAcState(shadow, isConnected, errorCategory, isScheduleNext, false);
  return isSmartGridScheduled && !outranksSmartGrid.has(state) ? 'SCHEDULED' : state;
}

/**
 * Lists the exceptions, so a state added to `AcState` counts as work unless it is entered here.
 */
const resting = new Set<AcState>(['READY', 'SCHEDULED', 'ERROR', 'NOT_CONNECTED']);
export const isAtWork = (state: AcState) => !resting.has(state);
