/*
 * Shows one of three views, depending on the groups in the store and the state of their reading:
 * the list, an empty state or a page status. `read` requests the groups, both to keep them fresh
 * and when the person retries. The button that creates a group is passed in by the screen, and is
 * disabled here while there are too few units.
 */
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { AppliancesGrid } from '@/screens/home/cards/AppliancesGrid';
import { FEWEST_MEMBERS } from '../model/membership';
import { openGroup } from '../openGroup';
import { useAirConditioners } from '../useAirConditioners';
import { AirConditionerGroupEmptyState } from './AirConditionerGroupEmptyState';
import { CountLine } from './CountLine';

const { actions, selectors } = appliancesSlice;

/** Reloads and lists the person's groups. A press opens the group's dashboard. */
export function AirConditionerGroupBody({ onPressButtonAdd }: { onPressButtonAdd: () => void }) {
  const dispatch = useAppDispatch();
  const groups = useAppSelector(selectors.getAppliancesGroup);
  const reading = useAppSelector(selectors.getGroupsReading);
  const isOffline = useIsOffline();
  const units = useAirConditioners();
  const read = () => void dispatch(actions.retrieveAppliancesGroup());
  useKeptFresh(read);

  // Undefined means that a group can be created. The same text disables the button and explains
  // why, in the empty state as well as in the list's header.
  const obstacle = units.length < FEWEST_MEMBERS ? translate('AC.GROUP_CREATION.TOO_FEW_UNITS') : undefined;
  // Groups that are already in the store stay visible while they are read again or if that fails,
  // as the status is considered just for an empty list.
  if (groups.length === 0) {
    // An empty list means "no groups" only once it has been read. Before that the status is shown
    // instead, and being offline takes priority over the state of the reading.
    return reading === 'read' ? (
      <AirConditionerGroupEmptyState onPressAddNewGroup={onPressButtonAdd} obstacle={obstacle} />
    ) : (
      <PageStatus status={isOffline ? 'offline' : reading} onRetry={read} />
    );
  }
  // In this view the `macAddress` of a pressed item is used as the group's id.
  return (
    <PageSection>
      <CountLine
        text={translate('AC.GROUP_DASHBOARD.GROUPS_QUANTITY', { count: groups.length })}
        add={{ onPress: onPressButtonAdd, isDisabled: !!obstacle, disabledReason: obstacle, testID: 'new-group' }}
      />
      <AppliancesGrid
        isGroupedView
        appliances={units}
        groups={groups}
        onItemPress={({ macAddress: id }) => openGroup(String(id))}
      />
    </PageSection>
  );
}
