import { useEffect, useState } from 'react';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

/** Stored programs are there before anybody could read this. */
const LATE_MS = 800;

/** Says that the programs are on their way, when they take long enough to wonder. */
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
