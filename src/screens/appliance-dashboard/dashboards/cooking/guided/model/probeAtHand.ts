import type { ProbeInfo } from '../../../ovens/model/getProbeInfoList';

export const NO_PROBE = 'OV.PROBE_PAIRING.NO_PROBE_DETECTED';
export const DRAINED_PROBE = 'OV.COMMON.PROBE_OUT_OF_BATTERY';

export interface Probes {
  heard: readonly Pick<ProbeInfo, 'idProbe' | 'battery'>[];
  /** Of an oven with a socket, which goes on reporting the id of a probe that was pulled out. */
  isPluggedIn?: boolean;
}

/** The probe that would end a cooking, and the key of why it can't. The time proposed for it is too long to cook by. */
export function probeAtHand({ heard, isPluggedIn }: Probes, chosen?: string) {
  const candidates = heard.filter(({ idProbe }) => idProbe === (chosen ?? idProbe));
  const probe = candidates.find(({ battery }) => battery !== 0) ?? candidates[0];
  const isThere = isPluggedIn ?? !!probe;
  const probeObstacle = isThere ? (probe?.battery === 0 ? DRAINED_PROBE : undefined) : NO_PROBE;
  return { idProbe: probe?.idProbe, probeObstacle };
}
