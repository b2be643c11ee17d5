import type { ProbeFacts } from '../programs/model/probeRules';
import type { ProbeInfo } from './getProbeInfoList';

export const NO_PROBE = 'OV.PROBE_PAIRING.NO_PROBE_DETECTED';
export const DRAINED_PROBE = 'OV.COMMON.PROBE_OUT_OF_BATTERY';

export interface ProbesAtHand extends Omit<ProbeFacts, 'withProbe'> {
  /** A wired probe is still among them after it was unplugged. */
  heard: readonly Pick<ProbeInfo, 'idProbe' | 'battery'>[];
}

/**
 * The probe to use, and the text key of why it can't be used. A cooking time proposed with a probe is only an upper
 * limit, so it can't replace the probe.
 */
export function probeAtHand({ heard, supportsWiredProbe, isWiredProbeConnected }: ProbesAtHand, chosen?: string) {
  const candidates = heard.filter(({ idProbe }) => !Number(chosen) || idProbe === chosen);
  const probe = candidates.find(({ battery }) => battery !== 0) ?? candidates[0];
  const isThere = supportsWiredProbe ? isWiredProbeConnected : !!probe;
  // A status may have a battery of 0 for a wired probe, too.
  const isDrained = !supportsWiredProbe && probe?.battery === 0;
  const probeObstacle = isThere ? (isDrained ? DRAINED_PROBE : undefined) : NO_PROBE;
  return { idProbe: probe?.idProbe, probeObstacle };
}
