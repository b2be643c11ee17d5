/*
 * Derives a probe's status text and drawing state from its last values, its status and its
 * cooking. `probeLook` takes the first row of `looks` whose condition holds, so the order of the
 * rows is their priority.
 */
import type { ApplianceState } from '@/media/appliances/model/Drawing';
import { hasWarmedTo, MARGIN_DEGREES } from './followReading';
import type { LastScan, StandAloneProbeStatus } from './Probe';
import type { ProbeProgram } from './ProbeProgram';

interface Facts extends Pick<LastScan, 'temperature' | 'error'> {
  status: StandAloneProbeStatus;
  cooking?: ProbeProgram;
}

interface Look {
  /** A text key. */
  text: string;
  state: ApplianceState;
}

/**
 * `hasWarmedTo` also requires an earlier colder value, so a probe that was hot from the beginning
 * doesn't count as having reached its target.
 */
const isAbove = ({ cooking, temperature }: Facts, margin: number) =>
  !!cooking && hasWarmedTo(cooking.targetTemperature + margin, cooking, temperature);

/**
 * With a target of 63, a reading of 69 fulfils both temperature rows, so overcooking has to
 * precede the reached target. The general cooking row comes last for the same reason.
 */
const looks: readonly [holds: (facts: Facts) => boolean, text: string, state: ApplianceState][] = [
  [({ error }) => error === 'smartphoneBluetoothNotActivate', 'ACCESSORY.ERROR_MODAL.BLUETOOTH_OFF_TITLE', 'offline'],
  [({ error }) => error === 'smartphoneBluetoothRefused', 'ENROLLMENT_COMMON.BLE_REFUSED.TITLE', 'offline'],
  [({ status }) => status === 'DISCONNECTED', 'PROBE.STATUS.DISCONNECTED', 'offline'],
  [({ error }) => error === 'communicationLostFailure', 'PROBE.STATUS.UNHEARD', 'offline'],
  [
    ({ status, error, temperature }) => status === 'ERROR' || (!!error && temperature === undefined),
    'PROBE.STATUS.ERROR',
    'faulty',
  ],
  [({ temperature }) => temperature === undefined, 'PROBE.STATUS.SEARCHING', 'idle'],
  [(facts) => isAbove(facts, MARGIN_DEGREES), 'PROBE.STATUS.OVERCOOKING', 'working'],
  [(facts) => isAbove(facts, 0), 'PROBE.STATUS.REACHED', 'working'],
  [({ cooking }) => !!cooking, 'SP.CARD.COOKING', 'working'],
];

/** A probe's status text, and the state in which it's drawn. */
export function probeLook(facts: Facts): Look {
  // The defaults apply to a probe that sends a temperature but has no cooking.
  const [, text = 'PROBE.STATUS.READY', state = 'idle'] = looks.find(([holds]) => holds(facts)) ?? [];
  return { text, state };
}
