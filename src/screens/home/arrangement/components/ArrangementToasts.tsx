/*
 * Picks at most one toast from flags in the store. A refused change comes first, then saved
 * widgets, then saved appliances. Closing a toast dispatches the action that clears its own flag,
 * so one that was waiting behind it can show next.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { Snackbar } from '@/notifications/components/Snackbar';
import { ToastView } from '@/notifications/components/ToastView';
import type { RefusedChange } from '../../state/arrangementCases';
import { hubsSlice } from '../../state/hubsSlice';

const { actions, selectors } = hubsSlice;

const refusals: Record<RefusedChange, string> = {
  undo: 'HUBS.REFUSED.UNDO',
  widgets: 'HUBS.REFUSED.WIDGETS',
};

/** Toasts for changes to the home, one at a time: success with "Undo", or failure. */
export function ArrangementToasts() {
  const dispatch = useAppDispatch();
  const refused = useAppSelector(selectors.getRefusedChange);
  const areAppliancesSaved = useAppSelector(selectors.showApplianceSettingsSavedToast);
  const areWidgetsSaved = useAppSelector(selectors.showWidgetSettingsSavedToast);
  // One name, a list or nothing all become a list: "A" gives ["A"], and undefined gives [].
  const hidden = [useAppSelector(selectors.getSelectedWidget)].flat().filter(Boolean);

  if (refused) {
    return (
      <Snackbar
        text={translate(refusals[refused])}
        icon={{ name: 'icon.cross.danger' }}
        onClose={() => dispatch(actions.setRefusedChange(undefined))}
      />
    );
  }
  const widgets = {
    message: translate('HUBS.WIDGET.HIDE_WIDGET_TEXT', { widget: hidden.map((name) => translate(name)).join(',') }),
    undo: actions.undoWidgetsOrderAndHidden(),
    end: actions.setShowWidgetSettingsSavedToast(false),
  };
  const appliances = {
    message: translate('HUBS.APPLIANCES.SAVED'),
    undo: actions.undoAppliancesArrangement(),
    end: actions.setShowApplianceSettingsSavedToast(false),
  };
  // Saved widgets need at least one name for their message. Without one the appliances get their
  // turn, even if the widgets' flag is set.
  const saved = areWidgetsSaved && hidden.length > 0 ? widgets : areAppliancesSaved && appliances;
  if (!saved) return null;
  // The type of `end` is also the toast's key: going from widgets to appliances mounts a new toast
  // instead of changing the text of the old one.
  const close = () => dispatch(saved.end);
  return (
    <ToastView
      key={saved.end.type}
      message={saved.message}
      undoAction={() => dispatch(saved.undo)}
      withTimeout
      onClose={close}
      onCloseWithTimeout={close}
    />
  );
}
