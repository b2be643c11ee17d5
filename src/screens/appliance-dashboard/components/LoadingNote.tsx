import { useState } from 'react';
import { Remark } from '@/_shared/design-system/components/Remark';
import { translate } from '@/app/core/translate';
import { useAfter } from '@/app/core/useAfter';

/** Delay, so that the message doesn't flash when the programs come from the cache. */
const LATE_MS = 800;

/** A message that the programs are loading, shown after a delay. */
export function LoadingNote() {
  const [isLate, setIsLate] = useState(false);
  useAfter(LATE_MS, () => setIsLate(true));
  if (!isLate) return null;
  return <Remark>{translate('APPLIANCE_DASHBOARD.LOADING')}</Remark>;
}
