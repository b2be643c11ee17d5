import { useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { mixpanelEnrollmentCtaInteraction } from '@/app/frame/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { getApplianceName } from '@/appliances/model/applianceNames';
import { isInverter } from '@/appliances/model/ApplianceType';
import { AppliancePicture } from '../components/AppliancePicture';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { useOnFocus } from '../components/useOnFocus';
import { enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { DataLoggerStep } from './DataLoggerStep';
import { ProfileStep } from './ProfileStep';
import { startEnrollment } from './startEnrollment';
import { isProfileWanted } from './useProfileStep';

/** Shows the appliance that was found, and asks whether it's the right one. */
export function AddApplianceInfoScreen() {
  const dispatch = useAppDispatch();
  const { isChangeWiFiOnly } = useKuvRoute<'AddApplianceInfo'>().params;
  const { applianceTypeName, seriesVersion, model, serialNumber, connectivity, brand } = useAppSelector(
    selectors.getApplianceData,
  );
  const wantsProfile = useAppSelector(isProfileWanted);
  const isTaken = useAppSelector((state) => !!selectors.getOwner(state));
  // In quick pairing the search has already been.
  const stage = useAppSelector((state) => (selectors.getDeviceId(state) ? 'search' : 'prepare'));
  const [question, setQuestion] = useState<'profile' | 'dataLogger'>();
  useOnFocus(() => () => setQuestion(undefined));

  const start = (dataLoggerId?: string) => dispatch(startEnrollment(dataLoggerId));

  function confirm() {
    mixpanelEnrollmentCtaInteraction({
      ctaType: MixpanelCtaTypes.ITS_MY_APPLIANCE,
      applianceType: applianceTypeName,
      applianceModel: model,
      applianceSerialNumber: serialNumber,
      applianceConnectivity: connectivity,
      applianceBrand: brand,
    });
    if (isInverter(applianceTypeName) && !isTaken) setQuestion('dataLogger');
    else if (wantsProfile) setQuestion('profile');
    else start();
  }

  if (question === 'profile') return <ProfileStep stage={stage} onDone={start} />;
  if (question === 'dataLogger') return <DataLoggerStep onDone={start} />;

  const facts = [
    ['TYPE', getApplianceName(applianceTypeName, { seriesVersion })],
    ['MODEL', model],
    ['SERIAL_NUMBER', serialNumber],
  ];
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
