/*
 * Draws a track and puts at most one thing into it: a fill for determinate progress, a travelling
 * block for indeterminate progress, or stripes for an error. In other states the track stands
 * alone. The value for screen readers comes from the same clamped number as the fill, so the two
 * agree up to rounding.
 */
import { translate } from '@/app/core/translate';
import { ownColors } from '../../model/ownColors';
import { ProgressBarState } from '../../model/ProgressBarState';
import type { SemanticColorKey } from '../../model/tokens/createSemanticTokens';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { lazyPart } from '../lazyPart';

export interface ProgressBarProps {
  state: ProgressBarState;
  /** From 0 to 100, for "inProgressDeterminate". */
  progress?: number;
  /**
   * Without it a general translated text is used, so the bar has a name even when the caller gives
   * none.
   */
  accessibilityLabel?: string;
}

/** For the states whose track has a special colour. */
const trackColors: Partial<Record<ProgressBarState, SemanticColorKey>> = {
  standby: 'kuv_sem_color_onSurface_muted',
  scheduled: 'kuv_sem_color_indicator_tertiary',
  error: 'kuv_sem_color_state_errorContainer',
};

/** Loaded lazily: the animation library is large, and bars without animation don't need it. */
const MovingIndicator = lazyPart('ProgressBar', async () => (await import('./MovingIndicator')).MovingIndicator);

/** A thin bar across its container, which is filled or animated while something is in progress. */
export function ProgressBar({ state, progress = 0, accessibilityLabel }: ProgressBarProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { colors, borders } = semanticTkn;
  // Passed on to the fill and the animations too, so that they cover the whole height of the
  // track.
  const height = componentTkn.progressBar.kuv_comp_progressBar_height;
  const isError = state === ProgressBarState.ERROR;
  const isIndeterminate = state === ProgressBarState.IN_PROGRESS_INDETERMINATE;
  // Clamps to 0 to 100 and turns NaN into 0, so -5 gives 0 and 130 gives 100. Undefined in the
  // other states, which removes both the fill and the announced value.
  const now =
    state === ProgressBarState.IN_PROGRESS_DETERMINATE ? Math.max(0, Math.min(progress || 0, 100)) : undefined;

  // A progress of 45.6 fills 45.6% but is announced as 46. The hidden overflow cuts off the moving
  // parts, which run beyond both ends of the track.
  return (
    <Box
      width="100%"
      height={height}
      overflow="hidden"
      borderRadius={borders.kuv_sem_border_radius_round}
      backgroundColor={colors[trackColors[state] ?? 'kuv_sem_color_surface_mid']}
      style={ownColors}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel ?? translate('DS.ACCESSIBILITY.PROGRESS')}
      accessibilityState={{ busy: isIndeterminate }}
      accessibilityValue={now === undefined ? undefined : { now: Math.round(now), min: 0, max: 100 }}
    >
      {now !== undefined && (
        <Box
          width={`${now}%`}
          height={height}
          borderRadius={borders.kuv_sem_border_radius_round}
          backgroundColor={colors.kuv_sem_color_accent_primary}
        />
      )}
      {isIndeterminate && (
        <MovingIndicator variant="travel" color={colors.kuv_sem_color_accent_primary} height={height} />
      )}
      {isError && <MovingIndicator variant="stripes" color={colors.kuv_sem_color_state_error} height={height} />}
    </Box>
  );
}

ProgressBar.displayName = 'ProgressBar';
