/*
 * Loads one category's hints, keeps those that fit the appliance's type, orders them and draws a
 * row for each. The chosen order and the open row are local state, which the screens reset by
 * giving the list the category as its `key`. Opening a row also reports the visit to the store.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { Hint } from '@/services/model/records/Hint';
import { isShownFor, layoutOf } from '../model/hintLayout';
import { sortObjectByTitle, sortOnInit } from '../model/sortHints';
import { hintsTipsSlice } from '../state/hintsTipsSlice';
import { useHintCategories, useHints } from '../useHints';
import { Description } from './Description';
import { Header } from './Header';
import { HintRow } from './HintRow';
import { noHints } from './noHints';

const skeleton = (
  <Box gap={8}>
    {[1, 2, 3, 4].map((row) => (
      <SkeletonBlock key={row} height={80} borderRadiusKey="kuv_sem_border_radius_lg" />
    ))}
  </Box>
);

/** `inverted` is undefined until the person has chosen an order; until then new hints come first. */
function inOrder(hints: Hint[], category: string, inverted: boolean | undefined) {
  // `sort` changes the array it's given, so `hints` must be a copy. A hint without `sortOrder`
  // counts as 0 and comes before one with 1.
  if (layoutOf(category) !== 'tips') return hints.sort((a, b) => (a.sortOrder ?? 0) - (b.sortOrder ?? 0));
  return inverted === undefined ? sortOnInit(hints, false) : sortObjectByTitle(hints, inverted);
}

/** The page of one category's hints, of which one at a time is open. */
export function HintsList({ category, label }: { category: string; label?: string }) {
  const dispatch = useAppDispatch();
  const applianceType = useFromAppliance((appliance) => appliance?.applianceTypeName);
  const { hints, status, reload } = useHints(category);
  // Undefined until the categories are there, or if none has this code, hence the optional reads
  // below.
  const about = useHintCategories().categories.find(({ code }) => code === category);
  // The first press turns undefined into true, the next ones switch between false and true. It
  // doesn't return to undefined, so the order with new hints first is gone until the list is
  // mounted again.
  const [inverted, setInverted] = useState<boolean>();
  const [openId, setOpenId] = useState<string>();

  const layout = layoutOf(category);
  const title = label || about?.title;
  // `filter` makes a new array, which `inOrder` may then sort in place without touching the hook's
  // list.
  const shown = inOrder(hints.filter(isShownFor(applianceType)), category, inverted);
  const toggle = ({ id }: Hint) => {
    // One id is kept, so opening a row closes the one before, and pressing the open row closes it.
    setOpenId(id === openId ? undefined : id);
    // `openId` still has this render's value here, despite the call above. Closing a row therefore
    // reports no visit.
    if (id !== openId)
      dispatch(hintsTipsSlice.actions.registerHintVisitByUser({ hintId: id, category, applianceType }));
  };

  // The request's own status comes first. Only without one does a list that is empty after
  // filtering count as 'empty'.
  return (
    <PageFrame
      title={translate(layout === 'symbols' && title ? title : 'WC.DASHBOARD_MENU.TIPS_AND_HINTS')}
      status={status ?? (shown.length > 0 ? undefined : 'empty')}
      onRetry={reload}
      emptyState={noHints()}
      skeleton={skeleton}
    >
      <Box gap={4}>
        <Header
          isSymbolsAndAdditivies={layout === 'symbols'}
          specialHeader={
            layout === 'numbered' ? { title: title ?? 'HINTS.STEP_BY_STEP', subtitle: about?.description } : undefined
          }
          labelHint={label}
          categoryTitle={about?.title}
          inverted={inverted ?? false}
          sort={() => setInverted(!inverted)}
        />
        <Description
          isVisible={layout !== 'numbered'}
          descriptionCategory={about?.description && translate(about.description)}
        />
      </Box>
      <Box gap={8}>
        {shown.map((hint, index) => (
          <HintRow
            key={hint.id}
            {...{ hint, category, index }}
            isOpen={hint.id === openId}
            onPress={() => toggle(hint)}
          />
        ))}
      </Box>
    </PageFrame>
  );
}
