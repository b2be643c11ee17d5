/*
 * Shows the household size, the last used profile and the list of profiles. The content appears
 * when the profile data is known; before that, the page shows loading or a failure with a retry.
 * Reading needs consent, so without it the page is replaced by the privacy page. `originScreen` is
 * handed on along both ways, so that later steps still know where the person came from.
 */
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { LastProfileUsed } from './components/LastProfileUsed';
import { ProfileList } from './components/ProfileList';
import { ProfilePicture } from './components/ProfilePicture';
import { Row } from './components/Row';
import { OriginPathProfileTemperature } from './model/OriginPathProfileTemperature';
import { useProfileTemperature } from './useProfileTemperature';
import { useProfileTemperaturePrivacy } from './useProfileTemperaturePrivacy';

const { actions, selectors } = refrigeratorSlice;

export function MyPersonalTemperature() {
  const dispatch = useAppDispatch();
  // A route without an origin is treated as opened from the more menu.
  const { originScreen = OriginPathProfileTemperature.MORE_MENU } = useKuvRoute<'MyPersonalTemperature'>().params;
  const { familySize, isKnown } = useProfileTemperature();
  const { privacyAgreed } = useProfileTemperaturePrivacy();
  // A failure matters only while nothing is known. If data is already there, it stays visible
  // although a later read failed.
  const hasFailed = useAppSelector(selectors.getProfileFailure) !== null;

  // The old failure is cleared first; otherwise a retry would keep showing the failed state
  // instead of loading. The profile and the household size are two separate requests, and both are
  // repeated.
  function read() {
    dispatch(actions.storeProfileFailure(null));
    dispatch(actions.retrieveProfile());
    dispatch(actions.retrieveFamilySize());
  }
  // A link may open this page before the person has given consent.
  useKeptFresh(() =>
    privacyAgreed ? read() : NavigationService.replace('ProfileTemperaturePrivacy', { originScreen }),
  );

  return (
    <PageFrame
      title={translate('REFRIGERATOR_MENU.PERSONAL_TEMPERATURE')}
      subtitle={isKnown ? translate('REF.PERSONAL_PROFILE.SUBTITLE') : undefined}
      status={isKnown ? undefined : hasFailed ? 'failed' : 'loading'}
      onRetry={read}
    >
      <Row
        icon={<ProfilePicture name={`household-${familySize}`} />}
        title={translate('REF.PERSONAL_PROFILE.HOUSEHOLD')}
        rightText={translate(`REF.PERSONAL_PROFILE.${familySize?.toUpperCase()}`)}
        onPress={() => NavigationService.navigate('FamilyTypeScreen')}
      />
      <LastProfileUsed />
      <ProfileList originScreen={originScreen} />
    </PageFrame>
  );
}
