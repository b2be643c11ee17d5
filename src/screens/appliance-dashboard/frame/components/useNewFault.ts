import { useEffect, useEffectEvent, useState } from 'react';
import { usePushesPage } from '@/_shared/design-system/components/taps/usePushesPage';
import { MINUTE_MS } from '@/app/core/durations';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { Appliance } from '@/appliances/model/Appliance';
import { errorCodesInSight, typeInSight } from '@/appliances/model/laundryUnits';
import { faultCodesOf } from '@/screens/support/appliance-help/model/faults';

/** The faults that it reports. A code that can't be read is one, too. */
const faultsOf = (appliance: Appliance | undefined) =>
  errorCodesInSight(appliance).flatMap((errorCode) => {
    const faults = faultCodesOf({ errorCode }, appliance && typeInSight(appliance));
    return faults.length > 0 ? faults : errorCode;
  });

/**
 * Scrolls to the note about the faults when the open appliance has a new one, as no popup tells of it on a dashboard. One
 * that comes back within a minute isn't new: it may do so again and again. Scroll at once, so that no press hits what is
 * still moving.
 */
export function useNewFault(scrollToNote: () => void) {
  const faults = useFromAppliance((appliance) => faultsOf(appliance).join());
  usePushesPage(faults || undefined);
  const [lastSeen] = useState(() => new Map<string, number>());
  const scroll = useEffectEvent(scrollToNote);
  useEffect(() => {
    const codes = faults ? faults.split(',') : [];
    if (codes.some((code) => Date.now() - (lastSeen.get(code) ?? 0) > MINUTE_MS)) scroll();
    return () => codes.forEach((code) => lastSeen.set(code, Date.now()));
  }, [faults, lastSeen]);
}
