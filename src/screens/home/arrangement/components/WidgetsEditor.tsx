/*
 * Edits pins and order of the widgets in a draft and saves both together. The draft is laid over
 * the given widgets on each render, and the result feeds the `Arranger`, whose callbacks write
 * back into the draft. Saving dispatches that same result, so what is stored is what was on
 * screen.
 */
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { Box } from '@/_shared/design-system/components/Box';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { logMixPanelEvent } from '@/app/frame/analytics/logMixPanelEvent';
import { getWidgetTypeFromKey } from '@/app/frame/analytics/model/getWidgetTypeFromKey';
import { MixPanelAnalytics, MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { inOrder, orderOf } from '@/app/frame/widgets/model/customOrder';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { NothingPinned } from '../../components/NothingPinned';
import { PinHeading } from '../../components/PinHeading';
import { MAX_PINNED_WIDGETS } from '../../model/pins';
import { saveWidgetSettings } from '../saveWidgetSettings';
import { Arranger } from './Arranger';
import { lookOfWidget } from './WidgetIcon';

/** Each pin is a field of its own: those that aren't changed here follow the list, which may be read again meanwhile. */
interface Arrangement {
  /**
   * Names of all widgets, pinned or not.
   */
  order: string[];
  [pin: `pin ${string}`]: boolean;
}

/** Pins and orders a copy of the widgets. Changes apply only when saved. */
export function WidgetsEditor({ widgets }: { widgets: readonly HubWidget[] }) {
  const dispatch = useAppDispatch();
  // A visible widget A and a widget B without `visible` give `order: ['A', 'B']`, `'pin A': true`
  // and `'pin B': false`.
  const draft = useDraft<Arrangement>({
    order: widgets.map(({ name }) => name),
    ...Object.fromEntries(widgets.map(({ name, visible = false }) => [`pin ${name}`, visible])),
  });
  const { order } = draft.values;
  // Order and pins come from the draft, everything else from the current list. A widget without a
  // pin field counts as unpinned.
  const edited = inOrder(widgets, orderOf(order), ({ name }) => name).map((widget) => ({
    ...widget,
    visible: draft.values[`pin ${widget.name}`] ?? false,
  }));

  // Only unpinning is logged, and at the press: it counts even if the draft is never saved. The
  // limit isn't checked here, as `Arranger` does so before calling.
  const pin = (name: string, isPinned: boolean) => {
    if (!isPinned) {
      logMixPanelEvent(MixPanelAnalytics.WIDGET_INTERACTION, {
        ctaType: MixpanelCtaTypes.HIDE_WIDGET,
        widgetType: getWidgetTypeFromKey(name),
      });
    }
    draft.change({ [`pin ${name}`]: isPinned });
  };
  // An unchanged draft is not dispatched, but the page is left all the same.
  const save = () => {
    if (draft.isChanged) dispatch(saveWidgetSettings(edited));
    NavigationService.navigate('MyAppliances');
  };

  return (
    <DraftPage title={translate('HUBS.WIDGETS.TITLE')} draft={draft} onSave={save} isScrollable={false} isLeftClose>
      <Arranger
        entries={edited.map(({ name, visible }) => ({
          key: name,
          title: translate(name) || name,
          isPinned: visible,
          icon: lookOfWidget(name).icon,
        }))}
        limit={MAX_PINNED_WIDGETS}
        onPin={pin}
        onReorder={(names) => draft.change({ order: names })}
        renderPinned={(rows) => (
          <Box>
            <PinHeading title={translate('HUBS.WIDGETS.PINNED_WIDGETS')} counter={[rows.length, MAX_PINNED_WIDGETS]} />
            {rows.length > 0 ? <Box gap={8}>{rows}</Box> : <NothingPinned of="widgets" />}
          </Box>
        )}
      />
    </DraftPage>
  );
}
