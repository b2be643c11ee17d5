/*
 * Offers widgets for activation in a carousel, one on each page, with a single button below that
 * belongs to the page in view. The names of the pages are fixed when the screen opens, while the
 * widget behind the current name is looked up in the store on each render. So its progress and its
 * status change in place: the button goes from activating to leaving for the home, and then to
 * opening the widget. The carousel reports the page it stops at, and everything around it follows
 * from that number.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { ProgressBar } from '@/_shared/design-system/components/progress/ProgressBar';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { failureText } from '@/_shared/blocks/change/failureText';
import { useChange } from '@/_shared/blocks/change/useChange';
import { CarouselViewReanimated } from '@/_shared/kuv-ui/components/carousel/CarouselViewReanimated';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { orderWidgets } from '@/app/frame/widgets/model/widgetCatalogue';
import { MAX_PINNED_WIDGETS } from '../model/pins';
import { hubsSlice } from '../state/hubsSlice';
import { useHubWidget } from './components/useHubWidget';
import { useWidgetsHub } from './components/useWidgetsHub';
import { WidgetOffer } from './components/WidgetOffer';

/**
 * Serves as the box's minimum height and as the carousel's height, so the content below doesn't
 * move when the carousel appears after the width has been measured.
 */
const OFFER_HEIGHT = 400;

/** Presents the requested widget, and the others that aren't activated yet on further pages, and activates it. */
export function HubActivateWidgetScreen() {
  const { widgetSelected } = useKuvRoute<'HubActivateWidget'>().params;
  const { allWidget, pinnedWidgets } = useWidgetsHub();
  // Read once, so that a page doesn't disappear when its widget has been activated.
  const [names] = useState(() => {
    // The requested widget comes first, whatever its status, and the Set drops its second mention:
    // with Pets requested, and Stains and Pets waiting, the pages are Pets and Stains.
    const waiting = orderWidgets(allWidget).filter(({ currentStatus }) => currentStatus === 'WIDGET_DISABLED');
    return [...new Set([widgetSelected, ...waiting].map(({ name }) => name))];
  });
  const [page, setPage] = useState(0);
  const [width, setWidth] = useState(0);

  // Uses the widget from the store, as the one in the route's parameters may come from a link.
  const widget = allWidget.find(({ name }) => name === names[page]);
  // A hook can't be skipped, so the route's widget fills in when the store has none of this name.
  // There is no button in that case, so the route's copy is not what gets submitted.
  const { isOff, progress, openActivated } = useHubWidget(widget ?? widgetSelected);
  const { submit, isSaving, hasFailed, outcome } = useChange();
  // All pages share one useChange, so its failure alone doesn't tell which widget was refused. The
  // name kept here limits the error to the page it belongs to.
  const [tried, setTried] = useState<string>();

  function button(): ButtonRecord | undefined {
    if (!widget) return undefined;
    if (!isOff && openActivated) return { label: translate('HUBS.WIDGETS.OPEN'), onPress: openActivated };
    // While an activation is running, this takes the place of the activate button, so the same
    // widget can't be submitted again from here.
    if (progress !== undefined) {
      return {
        label: translate('HUBS.WIDGETS.TO_HOME'),
        variant: 'secondary',
        onPress: () => NavigationService.navigate('MyAppliances'),
      };
    }
    // A widget that is visible stays so, and another is pinned only while there is room. With
    // MAX_PINNED_WIDGETS pins taken, it is activated all the same, but with visible set to false.
    const visible = widget.visible || pinnedWidgets.length < MAX_PINNED_WIDGETS;
    const activate = () => {
      setTried(widget.name);
      submit(hubsSlice.actions.activeWidget({ ...widget, visible }));
    };
    return { label: translate('HUBS.WIDGETS.ACTIVATE'), isLoading: isSaving, onPress: activate };
  }
  const buttonPrimary = button();

  return (
    <PageFrame
      title={translate('HUBS.WIDGETS.ACTIVATE_TITLE')}
      buttons={buttonPrimary && { buttonPrimary }}
      status={widget ? undefined : 'empty'}
      emptyState={{ illustrationName: 'SEARCH', title: translate('HUBS.WIDGETS.NOT_OFFERED') }}
    >
      <Box minHeight={OFFER_HEIGHT} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width > 0 && (
          <CarouselViewReanimated
            data={names}
            renderItem={({ item }) => <WidgetOffer name={item} />}
            width={width}
            height={OFFER_HEIGHT}
            paginated={names.length > 1}
            onSnapToItem={setPage}
          />
        )}
      </Box>
      {hasFailed && tried === names[page] && (
        <InfoBox.Standalone type="error" description={failureText(outcome, 'HUBS.REFUSED.ACTIVATION')} />
      )}
      {progress !== undefined && (
        <Box gap={12}>
          <ProgressBar
            state="inProgressDeterminate"
            progress={progress * 100}
            accessibilityLabel={translate('HUBS.WIDGETS.ACTIVATE_TITLE')}
          />
          <Typography variant="body_md_regular" textAlign="center">
            {translate('HUBS.WIDGETS.ACTIVATING')}
          </Typography>
        </Box>
      )}
      {!isOff && (
        <Typography variant="body_md_bold" textAlign="center">
          {translate('HUBS.WIDGETS.READY')}
        </Typography>
      )}
    </PageFrame>
  );
}
