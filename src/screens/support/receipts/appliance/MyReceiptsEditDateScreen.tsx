import { useState } from 'react';
import { useClosePage } from '@/app/core/useClosePage';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { PurchaseDatePage } from '@/screens/appliance-dashboard/settings/info/PurchaseDatePage';
import { dayOf } from '@/screens/home/receipts/model/dayOf';
import { CongratulationModal } from './CongratulationModal';

/** The day on which an appliance was bought. */
export function MyReceiptsEditDateScreen() {
  const { macAddress, purchaseDate, warrantyFlow = false } = useKuvRoute<'MyReceiptsEditDate'>().params;
  const known = dayOf(useApplianceRecord(macAddress)?.purchaseDate ?? purchaseDate);
  const [isSaved, setIsSaved] = useState(false);
  const closePage = useClosePage();
  return (
    <>
      <PurchaseDatePage
        macAddress={macAddress}
        known={known}
        onSaved={() => (warrantyFlow ? setIsSaved(true) : closePage())}
      />
      <CongratulationModal isVisible={isSaved} onClose={() => closePage()} />
    </>
  );
}
