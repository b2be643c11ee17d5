import { Suspense, type ComponentType } from 'react';
import { expect, waitFor } from 'storybook/test';
import { useAppSelector } from '@/app/core/hooks';
import { getStore } from '@/app/core/storeHandle';
import { Rest } from '@/app/frame/navigation/withSubject';
import { appliancesSlice } from '../state/appliancesSlice';

/** For stories: rests while the appliance "other" is active, as each page does below one of another appliance. */
export const restsUnderOther = <Props extends object>(Page: ComponentType<Props>) =>
  function OfItsOwn(props: Props) {
    const isOther = useAppSelector(appliancesSlice.selectors.getActiveApplianceId) === 'other';
    return <Suspense>{isOther ? <Rest /> : <Page {...props} />}</Suspense>;
  };

/** Opens a page of "other" above the one that shows this, and comes back to "own" after something has happened there. */
export async function visitOther(shown: HTMLElement, meanwhile?: () => void) {
  const { dispatch } = getStore();
  dispatch(appliancesSlice.actions.setActiveApplianceId('other'));
  await waitFor(() => expect(shown).not.toBeVisible());
  meanwhile?.();
  dispatch(appliancesSlice.actions.setActiveApplianceId('own'));
}
