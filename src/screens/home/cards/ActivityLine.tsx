/*
 * Renders an activity as one block of text: what the appliance does, then on a new line the
 * countdown or, without one, the detail. Stale data tones the block down, as a fault loses its
 * error colour and a countdown gets a tilde and the calm colour.
 */
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { useIsStale } from '@/appliances/hooks/useIsStale';
import type { Activity } from './model/Activity';

/** What an appliance does, in one or two lines. A countdown stands out, unless it's only an estimate. */
export function ActivityLine({ text, detail, timer, isFault }: Activity) {
  const { colors } = useDesignSystem().semanticTkn;
  const isStale = useIsStale();
  const calm = colors.kuv_sem_color_onSurface_secondary;
  // A stale fault stays bold, as only its colour depends on the age of the data.
  const color = isFault && !isStale ? colors.kuv_sem_color_state_error : calm;
  // The inner texts are nested so that one line limit covers them all.
  return (
    <Typography variant="body_sm_regular" color={color} numberOfLines={useIsLargeText() ? 3 : 2}>
      <Typography variant={isFault ? 'body_sm_bold' : 'body_sm_regular'} color={color}>
        {text}
      </Typography>
      {(timer ?? detail) !== undefined && '\n'}
      {timer === undefined ? (
        detail
      ) : (
        <Typography variant="body_sm_bold" color={isStale ? calm : colors.kuv_sem_color_onSurface_primary}>
          {isStale ? `~ ${timer}` : timer}
        </Typography>
      )}
    </Typography>
  );
}
