/*
 * Shows the active profile on the dashboard and announces a profile that was activated for the
 * quick set. The announcement is triggered by a route parameter, which `activateProfile` sets when
 * it returns here. It waits until saving has ended and then runs `followUp` for the current
 * appliance. The row itself needs only an active, known profile and leads to the page with all
 * profiles.
 */
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useWhen } from '@/app/core/useWhen';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useReach } from '../../../../components/useReach';
import { canDrive } from '../../../../model/reach';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { followUp } from '../followUp';
import { useProfileTemperature } from '../useProfileTemperature';
import { useProfileToast } from '../useProfileToast';
import { ProfilePicture } from './ProfilePicture';
import { Row } from './Row';

/** The dashboard's row for the active profile. Also shows a toast after a profile was selected for the quick set. */
export function ActiveProfile() {
  const dispatch = useAppDispatch();
  const macAddress = useAppSelector(appliancesSlice.selectors.getActiveApplianceId);
  const { params } = useKuvRoute<'ApplianceDashboard'>();
  const { selectedBrandProfile: selected, profile, profileisActive } = useProfileTemperature();
  const isSaving = useAppSelector(refrigeratorSlice.selectors.getProfileLoader);
  // Needed only for the announcement; the row is visible without a connection too.
  const isConnected = canDrive(useReach());
  const tell = useProfileToast();
  // A missing one is requested by `useProfileTemperature`. Somebody else may have chosen another since.
  const isKnown = useAppSelector(refrigeratorSlice.selectors.getProfile) !== null;
  useKeptFresh(() => {
    if (isKnown) dispatch(refrigeratorSlice.actions.retrieveProfile());
  }, macAddress ?? undefined);

  // While the profile is being saved this stays false even though the parameter is set. It turns
  // true when saving ends, and a missing parameter counts as false.
  const isNoticeDue = !!params.showNotificationQuickSet && !isSaving;
  // The parameter is cleared first and in any case, so the notice can't appear again on a later
  // visit. If the profile isn't active or the appliance can't be reached by then, the notice is
  // dropped, not postponed.
  useWhen(isNoticeDue, () => {
    NavigationService.setParams<'ApplianceDashboard'>({ showNotificationQuickSet: false });
    if (macAddress && selected && profile.active && isConnected)
      dispatch(followUp(macAddress, selected, tell, 'REF.PERSONAL_PROFILE.IN_QUICK_SET'));
  });

  return (
    profileisActive &&
    selected && (
      <Row
        testID="active-profile"
        icon={<ProfilePicture name={selected.icon} />}
        title={translate(selected.name)}
        subtitle={translate('REF.PERSONAL_PROFILE.SETS_TEMPERATURES')}
        onPress={() => NavigationService.navigate('MyPersonalTemperature')}
      />
    )
  );
}
