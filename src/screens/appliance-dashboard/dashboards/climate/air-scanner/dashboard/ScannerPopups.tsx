import { AllergyPrivacyPopup } from '../../air-purifier/components/AllergyPrivacyPopup';
import { ResetDustPopup } from './ResetDustPopup';

/** What the tab bar and the menu ask, whichever tab is open. */
export const ScannerPopups = () => (
  <>
    <ResetDustPopup />
    <AllergyPrivacyPopup />
  </>
);
