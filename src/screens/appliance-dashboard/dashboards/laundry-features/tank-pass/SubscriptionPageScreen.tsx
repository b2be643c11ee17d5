/*
 * Fetches the address of a subscription's page and shows it in a web view within the page frame.
 * The route supplies the two identifiers for the address, while the active appliance supplies the
 * serial number for the reload on leaving.
 */
import { useEffect, useState } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { OwnWebPage } from '@/account/components/OwnWebPage';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { tankPassSlice } from './state/tankPassSlice';
import { getDosivantSubscriptionURL } from './getDosivantSubscriptionURL';

/** The subscription's web page in the CRM. The subscription is reloaded when the person returns. */
export function SubscriptionPageScreen() {
  const dispatch = useAppDispatch();
  const { salesforceId, subscriptionNumber } = useKuvRoute<'TankPassSubscription'>().params;
  const serialNumber = useFromAppliance((appliance) => appliance?.serialNumber);
  const [address, setAddress] = useState('');
  const [hasFailed, setHasFailed] = useState(false);

  // A failure sets hasFailed, which runs this effect again without a request. Retrying sets it
  // back to false, and that change alone starts the next request.
  useEffect(() => {
    if (!hasFailed)
      getDosivantSubscriptionURL(salesforceId, subscriptionNumber).then(setAddress, () => setHasFailed(true));
  }, [hasFailed, salesforceId, subscriptionNumber]);
  // Only the cleanup does something: it runs when the screen unmounts, and also if the serial
  // number changes, then still with the old number. Without a serial number nothing is reloaded.
  useEffect(
    () => () => {
      if (serialNumber) dispatch(tankPassSlice.actions.retrieveDosivantSubscription({ serialNumber }));
    },
    [dispatch, serialNumber],
  );

  const title = translate('TANK_PASS.SUBSCRIPTION');
  return (
    <PageFrame
      title={title}
      isScrollable={false}
      status={hasFailed ? 'failed' : undefined}
      onRetry={() => setHasFailed(false)}
    >
      <OwnWebPage address={address} title={title} />
    </PageFrame>
  );
}
