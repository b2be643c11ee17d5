import { useEffect, useState } from 'react';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

/** Delay, so that the message doesn't flash when the programs come from the cache. */
const LATE_MS = 800;

/** A message that the programs are loading, shown after a delay. */
export function LoadingNote() {
  const { colors } = useDesignSystem().semanticTkn;
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), LATE_MS);
    return () => clearTimeout(timer);
  }, []);
  if (!isLate) return null;
  return (
    <Typography variant="body_sm_regular" color={colors.kuv_sem_color_onSurface_secondary}>
      {translate('APPLIANCE_DASHBOARD.LOADING')}
    </Typography>
  );
}
