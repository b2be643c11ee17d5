/*
 * Lets a person switch the pairing on or off and choose the hob for it. The pairing is read into
 * the hood's slice, and the page shows those values unless a change is being saved, in which case
 * the wish takes their place. Without a hob to pair with, the page offers to add one.
 */
import { shallowEqual } from 'react-redux';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { getActiveApplianceBrand } from '@/appliances/state/activeAppliance';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { getTolviSyncNameByBrand } from '../model/getTolviSyncNameByBrand';
import { getHobNames, getSyncStage } from '../state/hoodSelectors';
import { hoodSlice } from '../state/hoodSlice';
import { useSyncChange } from './useSyncChange';

const { actions, selectors } = hoodSlice;

/** Pairs the active hood with one of the person's hobs. Changes are saved immediately. */
export function TolviSyncScreen() {
  const dispatch = useAppDispatch();
  const hood = useMacAddress();
  const picture = useAssetPicture('TUTORIALS.HOOD.DASHBOARD.STEP_02');
  const tolviSyncName = getTolviSyncNameByBrand(useAppSelector(getActiveApplianceBrand));
  // `getHobNames` builds a new object on each call. Without `shallowEqual`, updates of the store
  // would render the page again even if the names are the same.
  const hobs = useAppSelector(getHobNames, shallowEqual);
  // A paused pairing is still a pairing, so it counts here too, unlike in the card's switch.
  const isPaired = useAppSelector((store) => getSyncStage(store) !== 'off');
  const syncHob = useAppSelector(selectors.getSyncHob);
  const reading = useAppSelector(selectors.getSyncReading);
  // A successful reading may leave the status undefined, so having been read is enough as well.
  const isKnown = useAppSelector((store) => selectors.getTolviSyncStatus(store) !== undefined) || reading === 'read';
  const { change, wish, state } = useSyncChange();

  // Also serves as the retry. `getTolviSync` clears a failed reading, which brings the page back
  // to loading.
  const read = () => void dispatch(actions.getTolviSync(hood));
  useKeptFresh(read, hood);

  const choices = Object.entries(hobs).map(([value, label]) => ({ value, label, icon: 'icon.cook.coil' as const }));
  // The order is the hob being saved, then the paired one if it's still in the list, then the
  // first. If the paired hob is gone and two others remain, the first of them is preselected. With
  // an empty list it's undefined.
  const hob = wish?.hob ?? (choices.find(({ value }) => value === syncHob) ?? choices[0])?.value;
  const isOn = wish?.on ?? isPaired;
  // Content that is known, or about to be, is shown without a page status. Otherwise `reading` is
  // either 'failed' or undefined, and the latter means loading.
  const status = isKnown || wish ? undefined : (reading ?? 'loading');

  // Having no hob takes precedence over loading and failure. Both controls send `hob` along, so
  // they create or delete the pairing rather than pause it. Choosing the hob that is already
  // selected sends nothing.
  return (
    <PageFrame
      title={tolviSyncName}
      status={hob ? status : 'empty'}
      onRetry={read}
      emptyState={{
        illustrationName: 'NO_APPLIANCES',
        title: translate('HO.TOLVI_SYNC.NO_HOB_TITLE'),
        description: translate('HO.TOLVI_SYNC.NO_HOB_DESCRIPTION', { tolviSyncName }),
        button: {
          label: translate('HO.TOLVI_SYNC.ADD_HOB'),
          onPress: () => NavigationService.navigate('SelectApplianceType'),
        },
      }}
    >
      <Picture source={picture} height={180} borderRadius={16} />
      <List.Item>
        <Item.Semantic
          title={translate('HO.TOLVI_SYNC.SWITCH')}
          description={translate('HO.TOLVI_SYNC.DESCRIPTION')}
          interactionType="toggle"
          isSelected={isOn}
          state={state}
          onPress={() => change({ hood, hob, on: !isOn })}
          testID="sync-switch"
        />
      </List.Item>
      {isOn && (
        <PageSection title={translate('HO.TOLVI_SYNC.HOB')}>
          <OneChoice
            choices={choices}
            value={hob}
            onChange={(chosen) => chosen !== hob && change({ hood, hob: chosen, on: true })}
            accessibilityLabel={translate('HO.TOLVI_SYNC.HOB')}
          />
        </PageSection>
      )}
    </PageFrame>
  );
}
