/*
 * Prepares the user for joining the appliance's access point, showing the network's name and some
 * tips. The appliance type from the enrollment state determines that name and the first tip, which
 * differs for air conditioners. Nothing is joined here: the main button stops the internet check
 * and opens the page that follows, while cancelling goes home.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { goHome } from '@/app/frame/navigation/goHome';
import { isAC } from '@/appliances/model/ApplianceType';
import { utilsSlice } from '@/services/state/utilsSlice';
import { AppliancePicture } from '../components/AppliancePicture';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { Tips } from '../components/Tips';
import { enrollmentAccessPoint } from '../radio/model/accessPoints';
import { enrollmentSelectors as selectors } from '../state/enrollmentSlice';

/** Explains that the phone is about to switch from its network to the appliance's access point. */
export function ConnectApplianceWifiInfoScreen() {
  const dispatch = useAppDispatch();
  const { applianceTypeName = '' } = useAppSelector(selectors.getApplianceData);
  // The ellipsis takes the place of the part of the name that isn't known yet.
  const network = enrollmentAccessPoint(applianceTypeName, '…');

  // The internet check is stopped before the next page opens, as the phone is about to leave its
  // usual network.
  function join() {
    dispatch(utilsSlice.actions.stopInternetCheck());
    NavigationService.navigate('WifiRadarStatusContainerView');
  }

  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.ACCESS_POINT', { network })}
      stage="connect"
      primary={button('ENROLLMENT_COMMON.ACCESS_POINT.JOIN', join)}
      ghost={button('GLOBALS.GENERAL.CANCEL', goHome)}
    >
      <AppliancePicture />
      <Tips
        keys={[
          isAC(applianceTypeName)
            ? 'ENROLLMENT_COMMON.ACCESS_POINT.READY_REMOTE'
            : 'ENROLLMENT_COMMON.ACCESS_POINT.READY',
          'ENROLLMENT_COMMON.ACCESS_POINT.ALLOW',
          'ENROLLMENT_COMMON.ACCESS_POINT.RETURNS',
        ]}
      />
    </EnrollmentPage>
  );
}
