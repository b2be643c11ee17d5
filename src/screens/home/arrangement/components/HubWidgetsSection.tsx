/*
 * Shows the pinned widgets under a header that leads to the full list and to the settings. With no
 * pinned widget, a row leading to the full list takes their place. While no widget is known at
 * all, the header is left out too, and placeholders or a row for trying again appear instead.
 */
import { memo } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useAfter } from '@/app/core/useAfter';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { HeaderHub } from '../../components/HeaderHub';
import { WidgetPlaceholders } from '../../components/WidgetPlaceholders';
import { PinnedWidgets } from './PinnedWidgets';
import { useWidgetsHub } from './useWidgetsHub';

/** If the home's response has brought no widgets within this time, they are requested separately. */
const PATIENCE_MS = 4000;

const openAll = () => NavigationService.navigate('HubWidgetsOrderEdit');

/** Shown while no widget is known. The cloud always offers some, so an empty answer can be asked again too. */
function UnknownWidgets({ hasList }: { hasList: boolean }) {
  // `hasList` tells an empty list from one that hasn't come: both end up here, but with different
  // titles.
  const dispatch = useAppDispatch();
  // `false`, not undefined, once a request has ended.
  const isLoading = useAppSelector((state) => loadersSlice.selectors.mainSelector(state).retrieveWidgets);
  // The wait counts only while there is no list; an empty one is asked for again only by a press.
  useAfter(PATIENCE_MS, () => dispatch(widgetsSlice.actions.retrieveWidgets()), !hasList);

  // Before any request the loader is undefined and `hasList` decides: no list yet gives
  // placeholders, an empty one gives the row. After a request the loader is `false`, which `??`
  // lets through, so a failed request shows the row rather than placeholders for ever. With `||`
  // it would not.
  if (isLoading ?? !hasList) return <WidgetPlaceholders />;
  return (
    <ItemSemantic
      title={translate(hasList ? 'HUBS.WIDGETS.NONE' : 'HUBS.WIDGETS.FAILED')}
      description={translate('GLOBALS.GENERAL.TRY_AGAIN')}
      leadingIcon={{ iconMonochromeName: 'icon.cross.cloud' }}
      interactionType="navigation"
      onPress={() => dispatch(widgetsSlice.actions.retrieveWidgets())}
    />
  );
}

/**
 * It takes no props, so `memo` keeps a parent's rendering from repeating this one; only its own
 * hooks do.
 */
export const HubWidgetsSection = memo(function HubWidgetsSection() {
  const { allWidget, pinnedWidgets } = useWidgetsHub();
  const hasList = useAppSelector(widgetsSlice.selectors.hasWidgetList);
  if (allWidget.length === 0) return <UnknownWidgets hasList={hasList} />;

  return (
    <Box gap={4}>
      <HeaderHub
        title={translate('HUBS.WIDGETS.TITLE')}
        buttonText={translate('HUBS.WIDGETS.SEE_ALL')}
        onPressButtonText={openAll}
        showCustomRightAction
        customActionRightContent={
          <IconButton
            iconMonochromeName="icon.cross.settings"
            variant="ghost"
            size="sm"
            accessibilityLabel={translate('HUBS.WIDGETS.SETTINGS')}
            onPress={() => NavigationService.navigate('HubWidgetsSettings')}
          />
        }
      />
      {pinnedWidgets.length > 0 ? (
        <PinnedWidgets widgets={pinnedWidgets} />
      ) : (
        <ItemSemantic
          title={translate('HUBS.WIDGETS.EMPTY_PINNED_STATE_MESSAGE')}
          description={translate('HUBS.WIDGETS.EMPTY_PINNED_STATE_MESSAGE_DESCRIPTION')}
          leadingIcon={{ iconMonochromeName: 'icon.cross.pin-outlined' }}
          interactionType="navigation"
          onPress={openAll}
        />
      )}
    </Box>
  );
});
