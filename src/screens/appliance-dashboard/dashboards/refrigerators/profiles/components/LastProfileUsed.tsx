/*
 * Shows the selected profile as a row that opens its details page, or a plain row without arrow
 * and press handler if no profile offered for this brand matches the stored name. The data comes
 * from useProfileTemperature, which also requests what is missing from the store.
 */
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import { useProfileTemperature } from '../useProfileTemperature';
import { ProfilePicture } from './ProfilePicture';
import { Row } from './Row';

export function LastProfileUsed() {
  // profileisActive is stricter than the stored flag: the refrigerator's temperatures must still
  // match the profile. The row can therefore read "off" although the cloud has the profile as
  // active.
  const { selectedBrandProfile: profileSelected, profile, profileisActive, familySize } = useProfileTemperature();
  return (
    <PageSection title={translate('REF.PERSONAL_PROFILE.LAST_PROFILE_USED')}>
      {profileSelected ? (
        <Row
          testID="last-profile"
          icon={<ProfilePicture name={profileSelected.icon} />}
          title={translate(profileSelected.name)}
          rightText={translate(profileisActive ? 'GLOBALS.GENERAL.ON' : 'GLOBALS.GENERAL.OFF')}
          onPress={() =>
            NavigationService.navigate('PersonalProfileDetails', {
              profileSelected,
              familySize,
              idSelectedProfile: profile.profileName,
            })
          }
        />
      ) : (
        <Row
          icon={<IconMonochrome name={GlyphMap.user1x} size="sm" />}
          subtitle={translate('REF.PERSONAL_PROFILE.PROFILE_NOT_SELECTED')}
          hideArrow
        />
      )}
    </PageSection>
  );
}
