import type { ProbeInfo } from '../../../ovens/model/getProbeInfoList';

export const NO_PROBE = 'OV.PROBE_PAIRING.NO_PROBE_DETECTED';
export const DRAINED_PROBE = 'OV.COMMON.PROBE_OUT_OF_BATTERY';

export interface Probes {
  heard: readonly Pick<ProbeInfo, 'idProbe' | 'battery'>[];
  /** For an oven with a wired probe: it keeps reporting the id after the probe was unplugged. */
  isPluggedIn?: boolean;
}

/**
 * The probe to use, and the text key of why it can't be used. A cooking time proposed with a probe is only an upper
 * limit, so it can't replace the probe.
 */
export function probeAtHand({ heard, isPluggedIn }: Probes, chosen?: string) {
  const candidates = heard.filter(({ idProbe }) => idProbe === (chosen ?? idProbe));
  const probe = candidates.find(({ battery }) => battery !== 0) ?? candidates[0];
  const isThere = isPluggedIn ?? !!probe;
  const probeObstacle = isThere ? (probe?.battery === 0 ? DRAINED_PROBE : undefined) : NO_PROBE;
  return { idProbe: probe?.idProbe, probeObstacle };
}
