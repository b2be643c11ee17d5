/*
 * Sums up the cleaning options in one translated line.
 */
import { translate } from '@/app/core/translate';
import type { CleaningOptions } from './cleaningOptions';
import { powerModeOf } from './powerModes';

/** "Turbo · Along the edges". */
export function optionsText({ powerMode, edgeStatus, fullAndGo }: CleaningOptions): string {
  // Options that are off give false and an unknown power mode undefined, and both are dropped
  // before joining.
  const keys = [
    powerModeOf(powerMode)?.text,
    edgeStatus && 'RVC.MODE.EDGE_STATUS',
    fullAndGo && 'RVC.MODE.FULL_AND_GO',
  ];
  return keys.flatMap((key) => (key ? [translate(key)] : [])).join(' · ');
}
