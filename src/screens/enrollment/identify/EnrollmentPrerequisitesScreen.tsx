/*
 * Shows the preparation steps as slides and then branches by route parameters. The same slides
 * serve a new enrollment, a change of network and an update by phone, so goOn has to tell these
 * apart when the last slide is done.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { Slides } from '../components/Slides';
import { EnrollOption } from '../model/enrollmentEnums';
import { getEnrollmentPrerequisitesData } from '../model/slides';
import { enrollmentActions as actions } from '../state/enrollmentSlice';
import { navigateToRightPairingGesture } from '../steps';

export function EnrollmentPrerequisitesScreen() {
  const dispatch = useAppDispatch();
  const { showWifiPrerequisites, flowPatch3, isChangeWifiOnly, idItem } =
    useKuvRoute<'EnrollmentPrerequisites'>().params;
  const assets = useAppSelector(configSlice.selectors.getAssets);
  const isUpdate = useAppSelector(utilsSlice.selectors.isFirmwareUpdate);
  // A step's own imagePath has priority; the packaged picture is used if that is null or
  // undefined.
  const steps = getEnrollmentPrerequisitesData(assets, showWifiPrerequisites);
  // The second step is about the home network, which an update by phone doesn't need.
  const slides = (isUpdate ? steps.slice(0, 1) : steps).map((step) => ({
    title: translate(step.title),
    description: translate(step.description),
    picture: step.imagePath ?? packagedAddress(step.asset),
    button: 'GLOBALS.GENERAL.NEXT',
  }));

  // The change of network has to return before the flag is cleared, or startChangeWifi would run
  // with isChangeWifi already false.
  function goOn() {
    if (isChangeWifiOnly) return void dispatch(actions.startChangeWifi());
    // "Back" may have led here from the change of network of an appliance that had been added before.
    dispatch(actions.setIsChangeWifi(false));
    // Quick pairing goes to the gesture for opt1. Otherwise the tutorial opens, with idItem as the
    // active type.
    if (flowPatch3) navigateToRightPairingGesture(EnrollOption.opt1);
    else NavigationService.navigate('AddDataTutorial', { showFindQrCode: true, activeApplianceType: idItem });
  }

  return <Slides slides={slides} onDone={goOn} />;
}
