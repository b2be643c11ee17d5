import { useEffect } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { Note } from '../components/Note';
import { commandTitle } from '../model/commandTitle';

const { actions, selectors } = appliancesSlice;

/** The programs that a person keeps for an appliance. */
export function FavouritesScreen() {
  const dispatch = useAppDispatch();
  const appliance = useAppSelector(selectors.getActiveAppliance);
  const favourites = useAppSelector(programsSlice.selectors.getFavoriteCommands);
  const hasFailed = useAppSelector((state) => selectors.getFailedChange(state) === 'favourite');
  const isOpening = useLoader('openFavorite');

  useEffect(() => void dispatch(actions.setFailedChange(null)), [dispatch]);

  return (
    <PageFrame
      title={translate('APPLIANCE_DASHBOARD.FAVOURITES')}
      subtitle={getApplianceLabel(appliance)}
      status={favourites.length === 0 ? 'empty' : undefined}
      emptyState={{
        illustrationName: 'NO_PINNED',
        title: translate('APPLIANCE_DASHBOARD.NO_FAVOURITES_TITLE'),
        description: translate('APPLIANCE_DASHBOARD.NO_FAVOURITES_DESCRIPTION'),
      }}
    >
      {hasFailed && (
        <Note
          isProblem
          title="APPLIANCE_DASHBOARD.NOT_OPENED_TITLE"
          description="APPLIANCE_DASHBOARD.NOT_OPENED_DESCRIPTION"
        />
      )}
      <List.Item>
        {favourites.map(({ id = '', favouriteName, command = {} }) => (
          <Item.Semantic
            key={id}
            title={favouriteName || commandTitle(command)}
            description={favouriteName ? commandTitle(command) : undefined}
            leadingIcon={{ iconMonochromeName: 'icon.common.favorite-fill' }}
            interactionType="navigation"
            isEnabledByChildren={!isOpening}
            onPress={() => {
              dispatch(actions.setFailedChange(null));
              dispatch(actions.retrieveFavoriteCommandDetail(id));
            }}
          />
        ))}
      </List.Item>
    </PageFrame>
  );
}
