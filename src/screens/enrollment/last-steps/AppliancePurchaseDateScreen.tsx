/*
 * Asks for the purchase date of the appliance just added. Saving it and putting it off both end in
 * `finish`, which leads home.
 */
import { PurchaseDatePage } from '@/screens/support/receipts/appliance/PurchaseDatePage';
import { button } from '../components/pageTexts';
import { useAddedAppliance } from './useAddedAppliance';

export function AppliancePurchaseDateScreen() {
  const { appliance, years, finish } = useAddedAppliance();
  return (
    <PurchaseDatePage
      macAddress={appliance.macAddress ?? ''}
      years={years}
      skip={button('GLOBALS.GENERAL.WILL_DO_LATER', finish)}
      onSaved={finish}
    />
  );
}
