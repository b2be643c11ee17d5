/*
 * Works on the favourite that the route carries and not on the one in the store, so title, facts
 * and start use the values it was opened with. Two things can block the start: a program that the
 * appliance doesn't offer, and a reason from useOutOfReachReason. If both apply, the text about
 * the unknown program is shown. Only a favourite with an id can be removed here, and a deletion
 * leaves this page.
 */
import { useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { useOutOfReachReason } from '@/screens/appliance-dashboard/components/useOutOfReachReason';
import { commandTitle } from '@/screens/appliance-dashboard/model/commandTitle';
import { valueFacts } from '@/screens/appliance-dashboard/model/programFacts';
import { useDirectStart } from '../list/hooks/useDirectStart';
import { RemoveFavouriteDialog } from './components/RemoveFavouriteDialog';

/** Shows, starts or deletes a favourite of an appliance whose programs have no detail screen. */
export function FavouriteScreen() {
  const favourite: FavoriteCommand = useKuvRoute<'Favourite'>().params.selectedCommandValues;
  // A record can lack its command. The empty object keeps the reads of its program name and
  // parameters below from throwing.
  const { id, favouriteName, command = {} } = favourite;
  const programs = useAppSelector(getStartProgram);
  // Programs that haven't loaded yet don't make a favourite unknown, so the start isn't blocked on
  // their account. Once they are there, a name without an entry blocks it.
  const isUnknown = !!programs && !programs[command.programName ?? ''];
  const outOfReach = useOutOfReachReason();
  const start = useDirectStart();
  const [isRemoving, setIsRemoving] = useState(false);

  return (
    <PageFrame
      title={favouriteName || commandTitle(command)}
      subtitle={[commandTitle(command), valueFacts(command.parameters ?? {})].filter(Boolean).join(' · ')}
      buttons={{
        buttonPrimary: {
          label: translate('GLOBALS.GENERAL.START'),
          isDisabled: !!outOfReach || isUnknown,
          disabledReason: isUnknown ? translate('FAVOURITES.UNKNOWN_PROGRAM') : outOfReach,
          // The second argument is true just for a favourite with an id, the same condition that
          // shows the removal.
          onPress: () => start(favourite, !!id),
          testID: 'start-favourite',
        },
      }}
    >
      {!!id && (
        <PageSection>
          <Item.Action
            title={translate('FAVOURITES.REMOVE_FAVOURITE')}
            iconMonochromeName="icon.cross.delete"
            variant="destructive"
            onPress={() => setIsRemoving(true)}
          />
          <RemoveFavouriteDialog isVisible={isRemoving} favoriteId={id} goBack onClose={() => setIsRemoving(false)} />
        </PageSection>
      )}
    </PageFrame>
  );
}
