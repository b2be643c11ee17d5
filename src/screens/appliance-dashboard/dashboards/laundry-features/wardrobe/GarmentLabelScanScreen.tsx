/*
 * Takes a photo of a care label and passes its path to the page for a new garment, which can also
 * be reached without a photo.
 */
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { PhotoScreen } from '../PhotoScreen';
import { useFirstTimeGuide } from '../useFirstTimeGuide';

/**
 * Replaces the scan page, so going back from the details doesn't return to the camera. Without a
 * path the details page has no photo to read. The button calls this through an arrow function, so
 * its press event can't end up as the path.
 */
const enterGarment = (imagePath?: string) =>
  NavigationService.replace(Screen.LabelInventoryNewItemDetails, {
    imagePath,
    isWidget: !NavigationService.isOpen(Screen.ApplianceDashboardWithTab),
  });

export function GarmentLabelScanScreen() {
  useFirstTimeGuide('ScanToCareTutorial');
  return (
    <PhotoScreen
      title={translate('WARDROBE.SCAN')}
      guide={{ overlayType: 'LABEL_SCAN', centeredMessage: translate('WARDROBE.SCAN_HINT') }}
      origin={{ originScreenScan: true }}
      onPhoto={enterGarment}
      foot={<LinkButton label={translate('WARDROBE.BY_HAND')} onPress={() => enterGarment()} />}
    />
  );
}
