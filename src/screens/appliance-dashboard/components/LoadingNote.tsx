import { useState } from 'react';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { useAfter } from '@/app/core/useAfter';

/** Delay, so that the message doesn't flash when the programs come from the cache. */
const LATE_MS = 800;

/** A message that the programs are loading, shown after a delay. */
export function LoadingNote() {
  const [isLate, setIsLate] = useState(false);
  useAfter(LATE_MS, () => setIsLate(true));
  if (!isLate) return null;
  return (
    <Typography variant="body_sm_regular" colorKey="kuv_sem_color_onSurface_secondary">
      {translate('APPLIANCE_DASHBOARD.LOADING')}
    </Typography>
  );
}
