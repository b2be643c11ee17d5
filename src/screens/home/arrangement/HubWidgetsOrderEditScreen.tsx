/*
 * Shows the pinned widgets and below them the others, filtered by category, until the arrange
 * button swaps the whole page for the editor. On its way in, the page asks for the widgets again,
 * unless pins from this phone are still unsaved. Both modes draw on the same widgets from the
 * store, so an answer that arrives late reaches the editor too. A tip stands above the list until
 * it is dismissed.
 */
import { useState } from 'react';
import { ChipRow } from '@/_shared/blocks/filter-page/ChipRow';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { NothingPinned } from '../components/NothingPinned';
import { PinHeading } from '../components/PinHeading';
import { hubsSlice } from '../state/hubsSlice';
import { PinnedWidgets } from './components/PinnedWidgets';
import { useIsLoadingWidgetHub } from './components/useIsLoadingWidgetHub';
import { useWidgetsHub } from './components/useWidgetsHub';
import { WidgetRow } from './components/WidgetRow';
import { WidgetsEditor } from './components/WidgetsEditor';
import { categoryName } from './components/categoryName';

function SuggestionTip() {
  const dispatch = useAppDispatch();
  // The selector is called on each render and only its result decides the return, so the order of
  // hooks stays the same whether or not the tip is shown.
  if (!useAppSelector(hubsSlice.selectors.getSuggestionTipWidgets)) return null;
  return (
    <InfoBox.Standalone
      iconMonochromeName="icon.cross.pin-outlined"
      description={translate('HUBS.WIDGETS.TIP')}
      button={{
        label: translate('GLOBALS.GENERAL.GOT_IT'),
        // Clears the flag that is read above, which removes the tip by itself.
        onPress: () => dispatch(hubsSlice.actions.setSuggestionTipWidget(false)),
      }}
    />
  );
}

/** Lists all widgets, with a mode for pinning and ordering them. */
export function HubWidgetsOrderEditScreen() {
  const dispatch = useAppDispatch();
  // The unpinned widgets can be empty although some widgets aren't pinned, as when the chosen
  // category has only pinned ones. The section below therefore compares the totals: with 3 widgets
  // and 1 pin it stays, with its chips, so another category can be chosen.
  const { allWidget, pinnedWidgets, unpinnedWidgets, widgetCategories, selectedFilter, setSelectedFilter } =
    useWidgetsHub();
  const isLoading = useIsLoadingWidgetHub();
  // Nothing here sets this back to false, so the editor stays until this screen is left.
  const [isEditing, setIsEditing] = useState(false);
  const hasUnsaved = useAppSelector(hubsSlice.selectors.getUnsavedWidgetPins).length > 0;
  // Another phone may have arranged them. A change that was refused stays until the app is closed.
  useKeptFresh(() => hasUnsaved || dispatch(widgetsSlice.actions.retrieveWidgets()));
  // Has to stand below the hooks, as React needs the same ones on each render. It also keeps the
  // refresh above in place while the editor is open.
  if (isEditing) return <WidgetsEditor widgets={allWidget} />;

  // Loading and failure are shown only while there is nothing to list. Once there are widgets, a
  // refresh that runs or fails leaves them on the page, and the arrange button with them.
  const hasNone = allWidget.length === 0;
  const edit = { label: translate('HUBS.WIDGETS.ARRANGE'), onPress: () => setIsEditing(true), testID: 'arrange' };
  return (
    <PageFrame
      title={translate('HUBS.WIDGETS.TITLE')}
      status={hasNone ? (isLoading ? 'loading' : 'failed') : undefined}
      onRetry={() => dispatch(widgetsSlice.actions.retrieveWidgets())}
      buttons={hasNone ? undefined : { buttonPrimary: edit }}
    >
      <SuggestionTip />
      <Box>
        <PinHeading title={translate('HUBS.WIDGETS.PINNED_WIDGETS')} />
        {pinnedWidgets.length > 0 ? <PinnedWidgets widgets={pinnedWidgets} /> : <NothingPinned of="widgets" />}
      </Box>
      {allWidget.length > pinnedWidgets.length && (
        <Box>
          <PinHeading title={translate('HUBS.APPLIANCES.OTHER_APPLIANCES')} />
          <Box gap={8}>
            <ChipRow
              choices={widgetCategories.map((value) => ({ value, label: categoryName(value) }))}
              value={selectedFilter}
              onChange={setSelectedFilter}
            />
            {unpinnedWidgets.map((widget) => (
              <WidgetRow key={widget.name} widget={widget} />
            ))}
            {unpinnedWidgets.length === 0 && (
              <Box padding={16}>
                <Typography variant="body_md_regular">{translate('HUBS.WIDGETS.ALL_PINNED')}</Typography>
              </Box>
            )}
          </Box>
        </Box>
      )}
    </PageFrame>
  );
}
