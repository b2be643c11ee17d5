import { useEffect } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useAirConditioners } from '../components/useAirConditioners';

const { actions, selectors } = appliancesSlice;

const TOAST_MS = 4000;

/** The groups of air conditioners that are driven as one. */
export function GroupsScreen() {
  const dispatch = useAppDispatch();
  const groups = useAppSelector(selectors.getAppliancesGroup);
  const toast = useAppSelector(selectors.getShowGroupToast);
  const units = useAirConditioners();

  useEffect(() => void dispatch(actions.retrieveAppliancesGroup()), [dispatch]);
  useEffect(() => {
    if (!toast.visible) return undefined;
    const timer = setTimeout(() => dispatch(actions.showGroupToast({ visible: false })), TOAST_MS);
    return () => clearTimeout(timer);
  }, [dispatch, toast]);

  const canGroup = units.length > 1;
  const create = () => NavigationService.navigate(Screen.AirConditionerGroupCreation);
  const namesOf = (members: readonly string[]) =>
    units
      .filter(({ macAddress }) => members.includes(macAddress))
      .map(getApplianceLabel)
      .join(', ');
  const removed = toast.visible && (
    <Item.Alert
      title={translate('APPLIANCE_DASHBOARD.GROUP_REMOVED')}
      leadingIcon={{ iconMonochromeName: 'icon.cross.check', variant: 'success' }}
    />
  );
  return (
    <PageFrame
      title={translate('APPLIANCE_DASHBOARD.GROUPS')}
      status={groups.length === 0 ? 'empty' : undefined}
      emptyState={{
        illustrationName: 'NO_APPLIANCES',
        title: translate('APPLIANCE_DASHBOARD.NO_GROUPS_TITLE'),
        description: translate(
          canGroup ? 'APPLIANCE_DASHBOARD.NO_GROUPS_DESCRIPTION' : 'APPLIANCE_DASHBOARD.ONE_UNIT_DESCRIPTION',
        ),
      }}
      buttons={
        canGroup
          ? {
              buttonPrimary: {
                label: translate('APPLIANCE_DASHBOARD.NEW_GROUP'),
                variant: 'primaryBrand',
                onPress: create,
                testID: 'new-group',
              },
            }
          : undefined
      }
    >
      {removed}
      <List.Item>
        {groups.map(({ id, name, appliances }) => (
          <Item.Semantic
            key={id}
            title={name}
            description={namesOf(appliances)}
            leadingIcon={{ iconMonochromeName: 'icon.hvac.air-conditioner-double' }}
            interactionType="navigation"
            onPress={() => NavigationService.navigate(Screen.GroupPage, { id })}
          />
        ))}
      </List.Item>
    </PageFrame>
  );
}
