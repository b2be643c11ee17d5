/*
 * Opens the purchase date page for the current appliance with the known date, and goes back after
 * saving.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { PurchaseDatePage } from './PurchaseDatePage';

export function PurchaseDateScreen() {
  const { macAddress = '', purchaseDate } = useApplianceRecord() ?? {};
  return <PurchaseDatePage macAddress={macAddress} known={purchaseDate} onSaved={NavigationService.goBack} />;
}
