/*
 * Offers a firmware update between two enrollment steps and shows its course and result. The
 * status from useUpdateAttempts picks the page once there is one; until then the route's parameter
 * does. Success and skipping both lead to the next step held in the store, so an enrollment goes
 * on either way. Repeated failure leads back to the start page, which is the one that offers to
 * skip.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { EnrollmentPage, type EnrollmentPageProps } from '../../components/EnrollmentPage';
import { button } from '../../components/pageTexts';
import { FirmwareUpdateStatus, otaSlice } from '../../state/otaSlice';
import { openInstead } from '../../steps';
import { FirmwareUpdateState, FWVersionStatus } from './model/firmwareRecords';
import { firmwareUpdateSlice } from './state/firmwareUpdateSlice';
import { UpdateProgressCard } from './UpdateProgressCard';
import { useUpdateAttempts } from './useUpdateAttempts';

/** After this many failed attempts, "retry" returns to the page where the update can be skipped. */
const ATTEMPTS = 2;

const { actions, selectors } = firmwareUpdateSlice;

/**
 * Reduces five statuses to three page states. Both kinds of error share a page here, and only the
 * texts tell them apart.
 */
const states: Record<FWVersionStatus, FirmwareUpdateState> = {
  [FWVersionStatus.LOADING]: FirmwareUpdateState.FIRMWARE_UPDATE_DOWNLOADING,
  [FWVersionStatus.CONNECTION_ERROR]: FirmwareUpdateState.FIRMWARE_UPDATE_ERROR,
  [FWVersionStatus.UPDATE_ERROR]: FirmwareUpdateState.FIRMWARE_UPDATE_ERROR,
  [FWVersionStatus.ALREADY_UPDATED]: FirmwareUpdateState.FIRMWARE_UPDATE_SUCCESS,
  [FWVersionStatus.UPDATE_SUCCESS]: FirmwareUpdateState.FIRMWARE_UPDATE_SUCCESS,
};

/** The update in the middle of an enrollment. */
export function FirmwareUpdateScreen() {
  const dispatch = useAppDispatch();
  // A route without the parameter opens the start page.
  const { statusType = FirmwareUpdateState.FIRMWARE_UPDATE_READY } = useKuvRoute<'FirmwareUpdateScreen'>().params;
  const nextStep = useAppSelector(selectors.getNextStep);
  const { status, attempts, attempt, question, failureTexts } = useUpdateAttempts(
    actions.startBleFwLoggingDuringEnroll,
  );

  // Replaces this page with the remembered step, or with the list of appliances if none is
  // remembered.
  const goOn = () => openInstead(nextStep ?? { screen: 'MyAppliances' });
  // With a limit of 2, the button after the first failure starts an attempt directly. After the
  // second it only clears the status, so that the page falls back to statusType, by default the
  // start page.
  const tryAgain = attempts < ATTEMPTS ? attempt : () => dispatch(actions.setFWStatusErrorUpdateSuccess(undefined));
  // The cancellation is recorded before this page is replaced.
  function skip() {
    dispatch(otaSlice.actions.updateLocalOtaStatus({ status: FirmwareUpdateStatus.CANCELED }));
    goOn();
  }

  const pages: Record<FirmwareUpdateState, EnrollmentPageProps> = {
    FIRMWARE_UPDATE_READY: {
      title: translate('ENROLLMENT_COMMON.HEADER_NAME.APPLIANCE_UPDATE'),
      description: translate('ENROLLMENT_COMMON.FIRMWARE_UPDATE.READY_TO_UPDATE_DESCRIPTION'),
      primary: button('GLOBALS.GENERAL.START_NOW', attempt),
      ghost: button('GLOBALS.GENERAL.SKIP_THIS_STEP', skip),
    },
    FIRMWARE_UPDATE_DOWNLOADING: {
      title: translate('ENROLLMENT_COMMON.HEADER_NAME.APPLIANCE_UPDATE'),
      description: translate('ENROLLMENT_COMMON.HEADER_NAME.DOWNLOAD_SUBTITLE'),
      footer: <UpdateProgressCard />,
    },
    FIRMWARE_UPDATE_SUCCESS: {
      title: translate('ENROLLMENT_COMMON.FIRMWARE_UPDATE.UPDATE_SUCCESS_TITLE'),
      description: translate('ENROLLMENT_COMMON.FIRMWARE_UPDATE.UPDATE_SUCCESS_DESCRIPTION'),
      illustrationName: 'SUCCESS',
      primary: button('GLOBALS.GENERAL.CONTINUE', goOn),
    },
    FIRMWARE_UPDATE_ERROR: {
      ...failureTexts,
      illustrationName: 'DANGER',
      status: 'danger',
      primary: button('GLOBALS.GENERAL.TRY_AGAIN', tryAgain),
    },
  };
  // A status in the store outranks the route's parameter, which stays the same during an attempt.
  const page = pages[status === undefined ? statusType : states[status]];
  // The page is spread last, so its own illustration and status win: an error replaces the brand
  // look with the danger look, while the start page keeps the defaults.
  return (
    <>
      <EnrollmentPage illustrationName="APPLIANCE_UPDATE" status="brand" {...page} />
      {question}
    </>
  );
}
