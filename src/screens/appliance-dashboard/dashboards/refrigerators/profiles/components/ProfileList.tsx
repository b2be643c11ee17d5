/*
 * Lists the profiles offered for the active appliance's brand and opens the details page of the
 * one that is tapped. originScreen isn't used for the list itself, it only travels on to that page
 * with the profile and the household's size.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { OriginPathProfileTemperature } from '../model/OriginPathProfileTemperature';
import { useProfileTemperature } from '../useProfileTemperature';
import { ProfilePicture } from './ProfilePicture';
import { Row } from './Row';

export function ProfileList({ originScreen }: { originScreen: OriginPathProfileTemperature }) {
  // The brand decides the length: two brands get all 15 profiles, others the 7 everyday ones, as
  // does a brand that isn't known yet.
  const { listProfiles, familySize } = useProfileTemperature();
  return (
    <PageSection title={translate('REF.PERSONAL_PROFILE.PROFILE_LIST')}>
      <Box gap={8}>
        {listProfiles.map((profileSelected) => (
          <Row
            key={profileSelected.id}
            icon={<ProfilePicture name={profileSelected.icon} />}
            title={translate(profileSelected.name)}
            onPress={() =>
              NavigationService.navigate('PersonalProfileDetails', {
                originScreen,
                profileSelected,
                isProfileAlreadySelected: false,
                familySize,
              })
            }
          />
        ))}
      </Box>
    </PageSection>
  );
}
