/*
 * Explains where to find the label and leads on to the page that takes the serial number. Opening
 * the page starts a check of the internet connection, and its stored result decides whether a
 * button leads straight there or to the page for a missing connection.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { utilsSlice } from '@/services/state/utilsSlice';
import { AppliancePicture } from '../components/AppliancePicture';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button } from '../components/pageTexts';
import { labelPlaceOf } from '../model/applianceTraits';
import { enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { open } from '../steps';
import { TypeLabel } from './TypeLabel';

/** Shows where the label is, with buttons to scan or type its number. */
export function AddDataTutorialScreen() {
  const dispatch = useAppDispatch();
  // If the route names a kind of vacuum, it takes precedence over the stored type in choosing the
  // place of the label.
  const { vacuumKind } = useKuvRoute<'AddDataTutorial'>().params;
  const type = useAppSelector(selectors.getApplianceTypeName);
  const isDeviceConnected = useAppSelector(utilsSlice.selectors.getDeviceIsConnected);
  // `void` drops the result of the dispatch, which React would otherwise take for a cleanup
  // function.
  useEffect(() => void dispatch(utilsSlice.actions.checkInternet4g()), [dispatch]);

  // Both buttons open the same screen and differ only in `isTyping`. When offline, the whole
  // target is passed on as `next`, so the choice isn't lost.
  const take = (isTyping: boolean) => {
    const next = { screen: 'SerialNumberScan', params: { isTyping } } as const;
    open(isDeviceConnected ? next : { screen: 'NoInternetOnEnrollment', params: { next } });
  };

  return (
    <EnrollmentPage
      title={translate('ENROLLMENT_COMMON.FIND_LABEL.TITLE')}
      description={translate(`ENROLLMENT_COMMON.FIND_LABEL.PLACE_${labelPlaceOf(vacuumKind ?? type)}`)}
      stage="prepare"
      primary={button('ENROLLMENT_COMMON.SERIAL.SCAN', () => take(false))}
      secondary={button('ENROLLMENT_COMMON.SERIAL.TYPE', () => take(true))}
    >
      <AppliancePicture size={180} />
      <TypeLabel />
    </EnrollmentPage>
  );
}
