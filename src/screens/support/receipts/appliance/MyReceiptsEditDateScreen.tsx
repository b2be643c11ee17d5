/*
 * Asks for an appliance's day of purchase and, in the warranty flow, may follow the save with
 * congratulations. The saved values are laid over the record to decide at once whether the
 * warranty is over, whatever the store holds by then; if it is, or outside the flow, the page
 * closes.
 */
import { useState } from 'react';
import { useClosePage } from '@/app/core/useClosePage';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useWarrantyYears } from '@/screens/enrollment/useWarrantyYears';
import { dayOf } from '../model/dayOf';
import { isWarrantyOver } from '../model/warranty';
import { CongratulationModal } from './CongratulationModal';
import { PurchaseDatePage } from './PurchaseDatePage';

/** The day on which an appliance was bought. */
export function MyReceiptsEditDateScreen() {
  const { macAddress, purchaseDate, warrantyFlow = false } = useKuvRoute<'MyReceiptsEditDate'>().params;
  const appliance = useApplianceRecord(macAddress);
  // The date in the record wins; the one from the route serves while the record or its date is
  // missing.
  const known = dayOf(appliance?.purchaseDate ?? purchaseDate);
  // Years that the person has entered stay.
  const [isOffered] = useState(warrantyFlow && !appliance?.extendedWarranty);
  const years = useWarrantyYears(appliance ?? {});
  const [isSaved, setIsSaved] = useState(false);
  const closePage = useClosePage();
  return (
    <>
      <PurchaseDatePage
        macAddress={macAddress}
        known={known}
        years={isOffered ? years : undefined}
        onSaved={(saved) =>
          warrantyFlow && !isWarrantyOver({ ...appliance, ...saved }, new Date()) ? setIsSaved(true) : closePage()
        }
      />
      <CongratulationModal isVisible={isSaved} onClose={() => closePage()} />
    </>
  );
}
