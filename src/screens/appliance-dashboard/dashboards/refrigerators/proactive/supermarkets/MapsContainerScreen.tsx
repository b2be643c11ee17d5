/*
 * Shows the supermarkets from the route's parameters on a map and lets the person choose among
 * them. `useChoice` keeps the selection for display and reports each toggle at once, so the button
 * only has to go back.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { ProfileMaps } from './ProfileMaps';
import { useChoice } from './useChoice';

export function MapsContainer() {
  // What remains in `choosing` is the input of `useChoice`. A route without `places` gives a map
  // without markers.
  const { initialRegion, places = [], ...choosing } = useKuvRoute<'MapsContainer'>().params;
  const { chosen, onToggle } = useChoice(choosing);
  return (
    <PageFrame
      title={translate('REF.PROFILE_HABIT.MAP_TITLE')}
      isScrollable={false}
      buttons={{ buttonPrimary: { label: translate('GLOBALS.GENERAL.DONE'), onPress: NavigationService.goBack } }}
    >
      <ProfileMaps center={initialRegion} places={places} confirmed={chosen} onSelectPlace={onToggle} />
    </PageFrame>
  );
}
