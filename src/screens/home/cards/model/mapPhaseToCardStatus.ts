/*
 * Translates an appliance's phase into the colour state of its card, through a lookup table and
 * one special case for PAUSE.
 */
import type { Phase } from '@/appliances/model/phases/Phase';

export type WorkingState = 'default' | 'active' | 'danger' | 'disabled';

/**
 * The working phases all map to `active`; the entries after the spread add the exceptions.
 */
const states: Readonly<Record<string, WorkingState | undefined>> = {
  ...Object.fromEntries(
    [
      'PROCESSING',
      'STARTING_PROGRAM',
      'BLENDING',
      'COOKING',
      'PREHEATING',
      'SPIN',
      'RUNNING',
      'RINSE',
      'STEAM',
      'REFRESH',
      'DRYING',
      'HEATING',
      'WASHING',
      'TUMBLING',
      'WEIGHTING',
      'HOT_RINSE',
      'PRE_WASHING',
      'COOLDOWN',
      'HEAT_STROKE',
      'KEEP_WARM',
    ].map((phase) => [phase, 'active']),
  ),
  ERROR: 'danger',
  READY: 'default',
  SCHEDULED: 'disabled',
};

/** The colours in which a card shows its appliance at work. */
export function mapPhaseToCardStatus(phase: Phase | undefined, isPauseCalm = false): WorkingState {
  // PAUSE has no entry in the table, because its result depends on the caller.
  if (phase === 'PAUSE') return isPauseCalm ? 'default' : 'disabled';
  // No phase, or one without an entry, falls back to `default`.
  return (phase && states[phase]) || 'default';
}
