/*
 * Offers a longer warranty after an appliance was added, beside its model and serial number.
 * Adding the date opens the purchase date page, while putting it off and stepping back both run
 * `finish` and so lead home. The link to the terms comes from the app's addresses in the store,
 * which are requested when the page opens.
 */
import { useEffect } from 'react';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import { configSlice } from '@/services/configuration/state/configSlice';
import { AppliancePicture } from '../components/AppliancePicture';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button } from '../components/pageTexts';
import { useAddedAppliance } from './useAddedAppliance';

/** Offers a longer warranty, for which the date of purchase is needed. */
export function ExtendedWarrantyScreen() {
  const dispatch = useAppDispatch();
  const { appliance, years, finish } = useAddedAppliance();
  // The `key` of an entry counts only if its `id` is empty. Until a matching entry has arrived
  // this is undefined, and the row with the terms stays hidden.
  const terms = useAppSelector(
    (state) => configSlice.selectors.getAppUrls(state)?.find(({ id, key }) => (id || key) === 'terms')?.value,
  );
  // `void` keeps the result of `dispatch` from being returned, as React would take it for the
  // effect's cleanup function.
  useEffect(() => void dispatch(configSlice.actions.retrieveAppUrls()), [dispatch]);
  // The appliance is added, so there is nothing to go back to.
  useStepBack(true, finish);

  // Without a number of years, or with 0, the title that names none is used.
  return (
    <EnrollmentPage
      title={translate(years ? 'WARRANTY_OFFER.TITLE_YEARS' : 'WARRANTY_OFFER.TITLE', { count: years })}
      description={translate('WARRANTY_OFFER.DESCRIPTION')}
      primary={button('WARRANTY_OFFER.ADD_DATE', () => NavigationService.navigate('AppliancePurchaseDate'))}
      ghost={button('GLOBALS.GENERAL.WILL_DO_LATER', finish)}
    >
      <AppliancePicture size={180} />
      <List.Item>
        <Item.Inline title={translate('ENROLLMENT_COMMON.FOUND.FACT_MODEL')} feedback={appliance.model ?? '--'} />
        <Item.Inline title={translate('ENROLLMENT_COMMON.SERIAL.LABEL')} feedback={appliance.serialNumber ?? '--'} />
        <Item.Semantic
          isVisible={!!terms}
          title={translate('WARRANTY_OFFER.TERMS')}
          interactionType="navigation"
          onPress={() => void openAddress(terms ?? '')}
        />
      </List.Item>
    </EnrollmentPage>
  );
}
