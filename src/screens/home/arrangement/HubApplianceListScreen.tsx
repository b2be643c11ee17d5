/*
 * Edits the pins, the order and the hidden cellar in a draft, and sends all three together on
 * saving. The store gives the starting values; from then on the rows are built from the draft, and
 * each tap or move changes just its own part of it. The order covers pinned and other appliances
 * alike, so a pin only marks an appliance, and its place among the pins follows from the order.
 */
import { shallowEqual } from 'react-redux';
import { useChange } from '@/_shared/blocks/change/useChange';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { Item } from '@/_shared/design-system/components/items/Item';
import type { PageStatusName } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { inOrder, orderOf } from '@/app/frame/widgets/model/customOrder';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getArrangedAppliances, getPinnedAddresses, getVirtualCellar } from '../arrangedAppliances';
import { PinnedAppliancesSection } from '../components/PinnedAppliancesSection';
import { useIsLoadingApplianceHub } from '../components/useIsLoadingApplianceHub';
import { MAX_PINNED_APPLIANCES } from '../model/pins';
import { hubsSlice } from '../state/hubsSlice';
import { Arranger } from './components/Arranger';
import { PinRowSkeletons } from './components/PinRowSkeletons';

const { actions, selectors } = hubsSlice;
const { getAppliance, isListLoaded } = appliancesSlice.selectors;

/**
 * A loaded list is looked at first, so a request that is still running doesn't replace the rows
 * with skeletons. Without a list, and with nothing loading, the page offers to try again.
 */
function useStatus(count: number): PageStatusName | undefined {
  const isLoaded = useAppSelector(isListLoaded);
  const isLoading = useIsLoadingApplianceHub();
  if (isLoaded) return count === 0 ? 'empty' : undefined;
  return isLoading ? 'loading' : 'failed';
}

/** Which appliances stand first on the home, and in which order all of them stand. */
export function HubApplianceListScreen() {
  const dispatch = useAppDispatch();
  const macAddresses = useAppSelector(getArrangedAppliances);
  const pinnedNow = useAppSelector(getPinnedAddresses);
  // The selector builds a new object on each run. Without shallowEqual, each change in the store
  // would render the page again, even with the same names.
  const names = useAppSelector(
    (state) => Object.fromEntries(macAddresses.map((mac) => [mac, getApplianceLabel(getAppliance(state, mac))])),
    shallowEqual,
  );
  const { submit, ...saving } = useChange();
  // The toggle for the cellar is offered only while the draft doesn't pin it. Hiding takes it out
  // of the home's unpinned cards alone, so for a pinned one the switch would change nothing.
  const cellar = useAppSelector(getVirtualCellar);
  const isCellarHidden = useAppSelector(selectors.isVWCHidden);

  // The pins are sorted here and after each pinning, so that their sequence carries no meaning.
  // From A and B, taking A off and pinning it again gives A and B, not B and A, which equals the
  // start.
  const draft = useDraft({ order: macAddresses, pins: [...pinnedNow].sort(), isCellarHidden });
  const { pins } = draft.values;
  // Applies the drafted order to the addresses now in the store, which may have changed since the
  // draft began.
  const order = inOrder(macAddresses, orderOf(draft.values.order), (macAddress) => macAddress);

  const pin = (macAddress: string, isPinned: boolean) =>
    draft.change({ pins: isPinned ? [...pins, macAddress].sort() : pins.filter((other) => other !== macAddress) });
  const save = () => {
    if (!draft.isChanged) return NavigationService.goBack();
    // Goes through the order and not through the pins, which are sorted by address. With the order
    // C, A, B and the pins A and C, this sends C, A. A pin whose appliance is no longer in the
    // order is dropped.
    const pinned = order.filter((macAddress) => pins.includes(macAddress)).map((macAddress) => ({ macAddress }));
    const arrangement = { pinned, order: orderOf(order), isCellarHidden: draft.values.isCellarHidden };
    submit(actions.saveAppliancesArrangement(arrangement), () => NavigationService.navigate('MyAppliances'));
  };

  return (
    <DraftPage
      title={translate('HUBS.APPLIANCES.ARRANGE_TITLE')}
      draft={draft}
      onSave={save}
      {...saving}
      isScrollable={false}
      status={useStatus(macAddresses.length)}
      skeleton={<PinRowSkeletons />}
      onRetry={() => dispatch(appliancesSlice.actions.retrieveAppliances())}
      emptyState={{
        illustrationName: 'NO_APPLIANCES',
        title: translate('HUBS.HOME.EMPTY_TITLE'),
        description: translate('HUBS.APPLIANCES.NOTHING_TO_PIN'),
      }}
    >
      <Arranger
        entries={order.map((key) => ({ key, title: names[key] ?? '', isPinned: pins.includes(key) }))}
        limit={MAX_PINNED_APPLIANCES}
        onPin={pin}
        onReorder={(keys) => draft.change({ order: keys })}
        renderPinned={(rows) => <PinnedAppliancesSection editedRows={rows} />}
      >
        {cellar && !pins.includes(cellar) && (
          <Item.Semantic
            title={translate('HUBS.APPLIANCES.SHOW_CELLAR', { name: names[cellar] })}
            interactionType="toggle"
            isSelected={!draft.values.isCellarHidden}
            onPress={() => draft.change({ isCellarHidden: !draft.values.isCellarHidden })}
          />
        )}
      </Arranger>
    </DraftPage>
  );
}
