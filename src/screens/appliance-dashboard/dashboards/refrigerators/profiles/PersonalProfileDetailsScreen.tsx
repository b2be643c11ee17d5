/*
 * Shows what a profile would set on this refrigerator and turns it on or off. The profile comes
 * from the list by its id, its temperatures depend on the household size, and `profileSettings`
 * combines them with the appliance's status into the rows. Activation runs directly or after a
 * question, depending on what the person chose earlier. The same settings decide whether
 * activation is possible at all.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { LeadHome } from '@/app/frame/navigation/withSubject';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';
import { activateProfile } from './activateProfile';
import { ActivationQuestion } from './components/ActivationQuestion';
import { RowZone } from './components/RowZone';
import { temperaturesOf } from './model/brandProfiles';
import { isSetTo, profileSettings } from './model/profileSettings';
import { usePersonalProfileDetails } from './usePersonalProfileDetails';
import { useProfileTemperature } from './useProfileTemperature';
import { useProfileToast } from './useProfileToast';

export function PersonalProfileDetails() {
  const dispatch = useAppDispatch();
  // Only the id of `profileSelected` is used. `originScreen` goes to `activateProfile`, where it
  // decides how the result is announced.
  const { profileSelected, originScreen } = useKuvRoute<'PersonalProfileDetails'>().params;
  const { listProfiles, selectedBrandProfile, profileisActive, familySize, setProfileTemperature } =
    useProfileTemperature();
  const { getActivatePersonalProfileREFModalCheckbox: asksNoMore } = usePersonalProfileDetails();
  const isSaving = useAppSelector(refrigeratorSlice.selectors.getProfileLoader);
  const status = useRefrigeratorStatus();
  // Created here because it is a hook; the thunk can't call one itself and gets the function as an
  // argument.
  const tell = useProfileToast();
  const [isAsked, setIsAsked] = useState(false);

  // Use the temperatures from the table, as a link could contain any values.
  const profile = listProfiles.find(({ id }) => id === profileSelected.id);
  // An id that isn't in the list leads away from the page. All hooks are called above this return,
  // as their order must be the same in each render.
  if (!profile) return <LeadHome />;

  const temperatures = temperaturesOf(profile, familySize);
  // An empty list means that there is nothing to set here. Then activation is disabled, and the
  // reason also stands in place of the rows.
  const settings = profileSettings(status, temperatures);
  // The stored flag alone isn't enough. If the profile is marked as active but `isSetTo` no longer
  // holds for the appliance's status, the page offers activation again, which sends the
  // temperatures anew.
  const isOn = profileisActive && profile === selectedBrandProfile && isSetTo(status, temperatures);
  // Shared by the button and the question, so both ways of confirming do the same.
  const activate = () => dispatch(activateProfile(profile, originScreen, tell));
  // When the question has been switched off, the press activates at once. Otherwise it only opens
  // `ActivationQuestion`, and nothing is sent until that is confirmed.
  const turnOn = {
    label: translate('REF.PERSONAL_PROFILE.ACTIVATE'),
    isDisabled: settings.length === 0,
    disabledReason: translate('REF.PERSONAL_PROFILE.NO_ZONES'),
    onPress: asksNoMore ? activate : () => setIsAsked(true),
  };
  // Offered only while `isOn` holds, so when the profile is no longer active the primary button
  // takes its place.
  const turnOff = {
    label: translate('REF.PERSONAL_PROFILE.DEACTIVATE'),
    isLoading: isSaving,
    onPress: () => setProfileTemperature(false),
  };

  return (
    <PageFrame
      title={translate(profile.name)}
      buttons={isOn ? { buttonSecondary: turnOff } : { buttonPrimary: turnOn }}
    >
      <Picture source={{ uri: packagedAddress(profile.icon) }} height={200} borderRadius={16} />
      <Typography variant="body_md_regular">{translate(profile.description)}</Typography>
      <PageSection title={translate(`REF.PERSONAL_PROFILE.FOR_${familySize === 'small' ? 'SMALL' : 'BIG'}`)}>
        <Box gap={8}>
          {settings.map(({ zone, parameter, celsius }) => (
            <RowZone
              key={zone}
              icon={<IconMonochrome name={`icon.cool.${zone}`} size="md" colorKey="kuv_sem_color_accent_primary" />}
              title={translate(`REF.FOOD_LIST.${zone.toUpperCase()}`)}
              subtitle={translate('REF.PERSONAL_PROFILE.NOW', {
                temperature: temperatureText(status.values[parameter]),
              })}
              value={celsius}
            />
          ))}
          {settings.length === 0 && <Typography variant="body_md_regular">{turnOn.disabledReason}</Typography>}
        </Box>
      </PageSection>
      <ActivationQuestion isAsked={isAsked} onConfirm={activate} onClose={() => setIsAsked(false)} />
    </PageFrame>
  );
}
