/*
 * Offers three ways on when a serial number isn't recognised: trying again, finding the app of
 * another brand, or contacting the support. The tips depend on whether the number was typed or
 * scanned. The brand sheet is driven by local state alone, and choosing a brand closes it and
 * leads to the app store.
 */
import { useState } from 'react';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { GuideHelpType } from '@/app/frame/headers/model/enrollmentHelp';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import { button } from '../../components/pageTexts';
import { Tips } from '../../components/Tips';
import { enrollmentSelectors } from '../../state/enrollmentSlice';
import { Entry } from '../contact/diagnostic';
import { FullAssistance } from '../contact/FullAssistance';
import { brandsWithApp, redirectToAppStore } from './redirectToAppStore';
import { TroublePage } from './TroublePage';
import { useFailure } from './useFailure';
import { useWaysOn } from './useWaysOn';

/**
 * The last two keys differ only in upper and lower case but are separate texts, so neither may be
 * "tidied" into the other. A scanned number gets the first, a typed one the second.
 */
const causes = (wasScanned: boolean) => [
  'ENROLLMENT_COMMON.ADD_APPLIANCE_ERROR.serial_number_wrong_subtitle',
  'ENROLLMENT_COMMON.ADD_APPLIANCE_ERROR.mobile_app_wrong_subtitle',
  wasScanned
    ? 'ENROLLMENT_COMMON.ADD_APPLIANCE_ERROR.appliance_disconnected_subtitle'
    : 'ENROLLMENT_COMMON.ADD_APPLIANCE_ERROR.APPLIANCE_DISCONNECTED_SUBTITLE',
];

/**
 * A function rather than a constant, so that the label is translated when the screen is drawn and
 * not when the module loads.
 */
const brands = () => [
  ...brandsWithApp.map((id) => ({ id, label: capitalizeFirstLetter(id) })),
  { id: 'other', label: translate('ENROLLMENT_HELP.OTHER_APP.OTHER_BRAND') },
];

/** Explains why the cloud may not know the appliance. */
export function AddApplianceErrorInfoScreen() {
  useFailure(GuideHelpType.HELP_TUTORIAL_ENROLL_INSERT_SERIAL);
  const { retry } = useWaysOn();
  const wasTyped = useAppSelector(enrollmentSelectors.manualInput);
  const [isChoosing, setIsChoosing] = useState(false);

  // Closes the sheet first, so it is gone whether or not the store opens. A failure is only
  // logged, and the person can choose again.
  function toStore({ id }: { id: string }) {
    setIsChoosing(false);
    redirectToAppStore(id).catch((error: unknown) => logger.warn('The store could not be opened', error));
  }
  // `Entry.SERIAL_NUMBER` changes the diagnostic of the chat: it carries the error in `LOG`
  // instead of network name, appliance type and brand.
  return (
    <TroublePage
      errorCode="UNKNOWN_SERIAL_NUMBER"
      primary={button('GLOBALS.GENERAL.TRY_AGAIN', retry)}
      ghost={button('ENROLLMENT_HELP.OTHER_APP.FIND', () => setIsChoosing(true))}
    >
      <Tips keys={causes(!wasTyped)} />
      <FullAssistance entry={Entry.SERIAL_NUMBER} />
      <BottomSheet.Select
        title={translate('ENROLLMENT_HELP.OTHER_APP.WHICH_BRAND')}
        options={brands()}
        isVisible={isChoosing}
        onSelect={toStore}
        onClose={() => setIsChoosing(false)}
      />
    </TroublePage>
  );
}
