/*
 * The bar on top of the drink pages, with a back button on the left. The button on the right
 * depends on the position in the flow: on the first page it opens a sheet that explains the
 * assistant, later it leaves the flow.
 */
import { useState } from 'react';
import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getSmartDrinkAssistantName } from '../../model/getSmartDrinkAssistantName';
import { useDrinkFlow } from '../useDrinkFlow';

/** Explains the assistant on the first page, and has a close button on the others. */
export function SmartDrinkHeader() {
  const { isWidget, place, leave } = useDrinkFlow();
  // Undefined if there is no active appliance.
  const brand = useAppSelector((state) => appliancesSlice.selectors.getActiveAppliance(state)?.brand);
  const [isOpen, setIsOpen] = useState(false);
  // The name of the assistant depends on the brand. In the widget the brand is ignored, even if an
  // appliance is active.
  const title = translate(getSmartDrinkAssistantName(isWidget ? undefined : brand));
  // Places count from 0, so the second question already has the close button.
  const isUnderWay = place > 0;
  // Used for the button in the sheet and for dismissing it.
  const close = () => setIsOpen(false);

  return (
    <>
      <PageBar
        title={title}
        leftAction={NavigationService.goBack}
        rightAction={isUnderWay ? leave : () => setIsOpen(true)}
        rightIconName={isUnderWay ? 'icon.common.close' : 'icon.cross.info'}
        rightAccessibilityLabel={translate(isUnderWay ? 'DS.ACCESSIBILITY.CLOSE' : 'REF.SMART_DRINK_ASSISTANT.HOW')}
      />
      <BottomSheet.Standard
        isVisible={isOpen}
        onClose={close}
        title={title}
        description={translate('REF.SMART_DRINK_ASSISTANT.INFO')}
        primaryButton={{ label: translate('GLOBALS.GENERAL.GOT_IT'), onPress: close }}
      />
    </>
  );
}
