/*
 * Lists the durations learnt for recipes or for programs and lets the person reset the ticked
 * ones. Loading goes through the store: the page dispatches a request, then reads the items kept
 * for this appliance and derives a status from them. Ticks are local state and are narrowed to the
 * ids in the list before use. A reset clears the ticks and loads the list again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Checkbox } from '@/_shared/design-system/components/input/Checkbox';
import { List } from '@/_shared/design-system/components/items/List';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { TimeUser } from '@/generated/icons/oven';
import { useNotification } from '@/notifications/useNotification';
import type { DurationCategory } from '@/services/model/records/Recipe';
import { useRequestStatus } from '../lists/useRequestStatus';
import { recipesSlice } from '../state/recipesSlice';
import { DurationRow } from './DurationRow';

const { actions, selectors } = recipesSlice;

/**
 * The route is where the segmented control leads, the label names the segment, and the last text
 * is shown when the category has no durations.
 */
const categories = {
  recipes: { route: 'PersonalizedHabitsScreen', label: 'DURATIONS.RECIPES', empty: 'DURATIONS.NO_RECIPES' },
  programs: {
    route: 'PersonalizedHabitsGuidedScreen',
    label: 'OVEN_MENU.GUIDED_COOKING',
    empty: 'DURATIONS.NO_PROGRAMS',
  },
} as const;

/** The durations that the appliance has learnt from this person, which can be reset to the default. */
function PersonalDurations({ category }: { category: DurationCategory }) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const { toastMessageV2 } = useNotification();
  // Kept by MAC address, so another appliance's durations don't show up here.
  const stored = useAppSelector((state) => selectors.getStoredPersonalizedHabitsRecipes(state)[macAddress]);
  const request = useRequestStatus('durations');
  const reset = useChange();
  // May hold ids that are no longer in the list. Use the narrowed list below for counting and
  // resetting.
  const [ticked, setTicked] = useState<readonly string[]>([]);

  const load = () => void dispatch(actions.getAllPersonalizedHabitsDurationAction(category));
  // Lets the effect run once on mount without listing load, which is a new function on each
  // render. A changed category alone wouldn't load again.
  const begin = useEffectEvent(load);
  useEffect(() => begin(), []);

  // The store has one field for both categories.
  const items = stored?.category === category ? stored.items : undefined;
  // A status of the request wins over stored items. Without one, missing items count as loading
  // and an empty list as empty, so an undefined status means that there is at least one item to
  // show.
  const status = request ?? (items ? (items.length > 0 ? undefined : 'empty') : 'loading');
  const ids = items?.map(({ id }) => id) ?? [];
  // With the ids a, b and c and the ticks c and x, just c is chosen. The result follows the order
  // of the list, not that of ticking.
  const chosen = ids.filter((id) => ticked.includes(id));

  // Passed to submit as its follow-up. The ticks are cleared because their durations have been
  // reset, and the store is filled anew by loading.
  function onReset() {
    toastMessageV2('', { text: translate('DURATIONS.RESET_DONE') });
    setTicked([]);
    load();
  }
  const buttonPrimary = {
    label: translate('DURATIONS.RESET'),
    isDisabled: chosen.length === 0,
    disabledReason: translate('DURATIONS.CHOOSE_FIRST'),
    isLoading: reset.isSaving,
    // Sends the narrowed ids together with their category. The button is disabled while there are
    // none.
    onPress: () =>
      reset.submit(actions.resetCustomDurationsRecipesAction({ arrayItemsToDelete: chosen, category }), onReset),
    testID: 'reset-durations',
  };

  // The reset button is left out while a status replaces the list, as there is nothing to tick
  // then.
  return (
    <PageFrame title={translate('DURATIONS.TITLE')} buttons={status ? undefined : { buttonPrimary }}>
      <Box flexDirection="row" alignItems="center" gap={12}>
        <IconMonochrome name={TimeUser} size="md" />
        <ItemCore description={translate('DURATIONS.DESCRIPTION')} />
      </Box>
      <SegmentedControl<DurationCategory>
        accessibilityLabel={translate('DURATIONS.TITLE')}
        segments={(['recipes', 'programs'] as const).map((value) => ({
          value,
          label: translate(categories[value].label),
        }))}
        value={category}
        onChange={(other) => other !== category && NavigationService.replace(categories[other].route)}
      />
      <NotSavedNote outcome={reset.outcome} />
      {status ? (
        <PageStatus
          status={status}
          onRetry={load}
          emptyState={{
            illustrationName: 'NO_SCHEDULES',
            title: translate('DURATIONS.NONE'),
            description: translate(categories[category].empty),
          }}
        />
      ) : (
        <Box gap={4}>
          <Checkbox
            label={translate('DURATIONS.SELECT_ALL')}
            isSelected={chosen.length === ids.length}
            isIndeterminate={chosen.length > 0 && chosen.length < ids.length}
            onPress={(all) => setTicked(all ? ids : [])}
          />
          <List.Item>
            {items?.map((item) => {
              // Taking the item out also tells whether it was ticked. With a and b chosen,
              // removing a leaves one of two, so a is selected and pressing it keeps b. Removing c
              // leaves both, so c isn't selected and pressing it gives a, b and c.
              const others = chosen.filter((id) => id !== item.id);
              const isSelected = others.length < chosen.length;
              const toggle = () => setTicked(isSelected ? others : [...others, item.id]);
              return <DurationRow key={item.id} item={item} isSelected={isSelected} onPress={toggle} />;
            })}
          </List.Item>
        </Box>
      )}
    </PageFrame>
  );
}

/**
 * Each category has its own screen. Switching replaces the route instead of changing the prop, so
 * the page starts with no ticks and loads its own category.
 */
export const PersonalizedHabitsScreen = () => <PersonalDurations category="recipes" />;
export const PersonalizedHabitsGuidedScreen = () => <PersonalDurations category="programs" />;
