import { Suspense, type ComponentType } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { Rest } from '@/app/frame/navigation/withSubject';
import { appliancesSlice } from '../state/appliancesSlice';

/** For stories: rests while the appliance "other" is active, as each page does below one of another appliance. */
export const restsUnderOther = <Props extends object>(Page: ComponentType<Props>) =>
  function OfItsOwn(props: Props) {
    const isOther = useAppSelector(appliancesSlice.selectors.getActiveApplianceId) === 'other';
    return <Suspense>{isOther ? <Rest /> : <Page {...props} />}</Suspense>;
  };
