/*
 * Shows the type, model and serial number of the appliance held in the enrollment state, and acts
 * on the person's answer. Confirming first reports the tap, then requests the warranties unless
 * only the Wi-Fi is changed, and last picks the next step: the data logger page, the profile page
 * or the start of the enrollment.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { mixpanelEnrollmentCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { getApplianceName } from '@/appliances/model/applianceNames';
import { isInverter } from '@/appliances/model/ApplianceType';
import { configSlice } from '@/services/configuration/state/configSlice';
import { AppliancePicture } from '../components/AppliancePicture';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { startEnrollment } from './startEnrollment';
import { useIdentifyStage } from './useIdentifyStage';
import { contactIsKnown, isProfileWanted } from './useProfileStep';

/** Shows the appliance that was found, and asks whether it's the right one. */
export function AddApplianceInfoScreen() {
  const dispatch = useAppDispatch();
  const { isChangeWiFiOnly } = useKuvRoute<'AddApplianceInfo'>().params;
  const { applianceTypeName, seriesVersion, model, serialNumber, connectivity, brand } = useAppSelector(
    selectors.getApplianceData,
  );
  const wantsProfile = useAppSelector(isProfileWanted);
  // True once an owner is known for the appliance. This takes an inverter past the data logger
  // page.
  const isTaken = useAppSelector((state) => !!selectors.getOwner(state));
  const stage = useIdentifyStage();

  async function confirm() {
    mixpanelEnrollmentCtaInteraction({
      ctaType: MixpanelCtaTypes.ITS_MY_APPLIANCE,
      applianceType: applianceTypeName,
      applianceModel: model,
      applianceSerialNumber: serialNumber,
      applianceConnectivity: connectivity,
      applianceBrand: brand,
    });
    // Requested early, as the last page may be left before the response. Then the warranty would never be offered.
    if (!isChangeWiFiOnly) dispatch(configSlice.actions.retrieveWarrantyConfig());
    // The order of the cases matters. An inverter without an owner goes to the data logger page
    // whether or not a profile is wanted; one with an owner is treated like the other types.
    // `contactIsKnown` is awaited only if a profile is wanted, so nobody else waits for it.
    if (isInverter(applianceTypeName) && !isTaken) NavigationService.navigate('EnrollmentDataLogger');
    else if (wantsProfile && !(await contactIsKnown.get())) NavigationService.navigate('EnrollmentProfile');
    else dispatch(startEnrollment());
  }

  // Each name serves as the key of its row and as the end of its text key: 'MODEL' gives
  // `ENROLLMENT_COMMON.FOUND.FACT_MODEL`. A null or undefined value is shown as '--'.
  const facts = [
    ['TYPE', getApplianceName(applianceTypeName, { seriesVersion })],
    ['MODEL', model],
    ['SERIAL_NUMBER', serialNumber],
  ];
  // A change of Wi-Fi has its own texts and no button to refuse, as the appliance isn't being
  // chosen there.
  return (
    <EnrollmentPage
      {...pageTexts(isChangeWiFiOnly ? 'ENROLLMENT_COMMON.FOUND.FOR_CHANGE' : 'ENROLLMENT_COMMON.FOUND')}
      stage={stage}
      primary={button('ENROLLMENT_COMMON.FOUND.CONFIRM', confirm)}
      ghost={isChangeWiFiOnly ? undefined : button('ENROLLMENT_COMMON.FOUND.REFUSE', NavigationService.goBack)}
    >
      <AppliancePicture />
      <List.Item>
        {facts.map(([name, value]) => (
          <Item.Inline key={name} title={translate(`ENROLLMENT_COMMON.FOUND.FACT_${name}`)} feedback={value ?? '--'} />
        ))}
      </List.Item>
    </EnrollmentPage>
  );
}
