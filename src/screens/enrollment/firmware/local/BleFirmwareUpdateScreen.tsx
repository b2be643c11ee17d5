/*
 * Shows one page of a standalone firmware update at a time, chosen by the status from
 * useUpdateAttempts. Without a status the person gets the start page, whose button calls attempt;
 * after that a table maps the status to a page. Failure pages call attempt again until the limit
 * is reached. The way home also ends the update mode held in the store.
 */
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { goHome } from '@/app/frame/navigation/goHome';
import { utilsSlice } from '@/services/state/utilsSlice';
import { AppliancePicture } from '../../components/AppliancePicture';
import { EnrollmentPage, type EnrollmentPageProps } from '../../components/EnrollmentPage';
import { button, pageTexts } from '../../components/pageTexts';
import { FWVersionStatus } from './model/firmwareRecords';
import { firmwareUpdateSlice } from './state/firmwareUpdateSlice';
import { UpdateProgressCard } from './UpdateProgressCard';
import { useUpdateAttempts } from './useUpdateAttempts';

/** After this many failed attempts, the page suggests contacting support. */
const ATTEMPTS = 3;

/** Updates an appliance outside of an enrollment. */
export function BleFirmwareUpdateScreen() {
  const dispatch = useAppDispatch();
  const { status, attempts, attempt, question, failureTexts } = useUpdateAttempts(
    firmwareUpdateSlice.actions.startBleFwLogging,
  );
  // Clears the flag before leaving, because it would otherwise still turn the first enrollment
  // steps into an update.
  const home = button('GLOBALS.GENERAL.BACK_TO_HOMEPAGE', () => {
    dispatch(utilsSlice.actions.setFirmwareUpdate(false));
    goHome();
  });

  // Compares with undefined on purpose: LOADING is 0, so a test for a falsy status would show this
  // page during a running update.
  if (status === undefined) {
    return (
      <EnrollmentPage {...pageTexts('LOCAL_UPDATE.WAKE_UP')} primary={button('GLOBALS.GENERAL.START_NOW', attempt)}>
        <AppliancePicture size={222} />
      </EnrollmentPage>
    );
  }

  const success = { illustrationName: 'SUCCESS', primary: home } as const;
  // With a limit of 3, counts 1 and 2 offer another attempt, and 3 leads to the contacts. The way
  // home stays available in both cases.
  const failure = {
    ...failureTexts,
    status: 'danger',
    primary:
      attempts < ATTEMPTS
        ? button('GLOBALS.GENERAL.TRY_AGAIN', attempt)
        : button('ENROLLMENT_HELP.CONTACT_SUPPORT', () => NavigationService.navigate('Contacts')),
    ghost: home,
  } as const;
  // The Record type makes the compiler demand a page for each status, so a new status can't be
  // forgotten here.
  const pages: Record<FWVersionStatus, EnrollmentPageProps> = {
    [FWVersionStatus.LOADING]: {
      ...pageTexts('LOCAL_UPDATE.RUNNING'),
      illustrationName: 'APPLIANCE_UPDATE',
      status: 'brand',
      ghost: button('GLOBALS.GENERAL.DETAILS', () => NavigationService.navigate('FirmwareUpdateProgress')),
      children: <UpdateProgressCard />,
    },
    [FWVersionStatus.CONNECTION_ERROR]: { ...failure, illustrationName: 'BLUETOOTH' },
    [FWVersionStatus.UPDATE_ERROR]: { ...failure, illustrationName: 'DANGER' },
    [FWVersionStatus.ALREADY_UPDATED]: { ...pageTexts('OTA.UP_TO_DATE'), ...success },
    [FWVersionStatus.UPDATE_SUCCESS]: { ...pageTexts('LOCAL_UPDATE.INSTALLED'), ...success },
  };
  return (
    <>
      <EnrollmentPage {...pages[status]} />
      {question}
    </>
  );
}
