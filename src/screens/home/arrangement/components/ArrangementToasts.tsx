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

interface UndoToastProps {
  message: string;
  onUndo: () => void;
  /** Called when the toast was closed or has timed out. */
  onGone: () => void;
}

const UndoToast = ({ message, onUndo, onGone }: UndoToastProps) => (
  <ToastView
    message={message}
    undoAction={onUndo}
    withTimeout
    timeout={5000}
    onClose={onGone}
    onCloseWithTimeout={onGone}
  />
);

/** Toasts for changes to the home, one at a time: success with "Undo", or failure. */
export function ArrangementToasts() {
  const dispatch = useAppDispatch();
  const refused = useAppSelector(selectors.getRefusedChange);
  const areAppliancesSaved = useAppSelector(selectors.showApplianceSettingsSavedToast);
  const areWidgetsSaved = useAppSelector(selectors.showWidgetSettingsSavedToast);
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
  if (areWidgetsSaved && hidden.length > 0) {
    return (
      <UndoToast
        key="widgets"
        message={translate('HUBS.WIDGET.HIDE_WIDGET_TEXT', { widget: hidden.map((name) => translate(name)).join(',') })}
        onUndo={() => dispatch(actions.undoWidgetsOrderAndHidden())}
        onGone={() => dispatch(actions.setShowWidgetSettingsSavedToast(false))}
      />
    );
  }
  if (!areAppliancesSaved) return null;
  return (
    <UndoToast
      key="appliances"
      message={translate('HUBS.APPLIANCES.SAVED')}
      onUndo={() => dispatch(actions.undoAppliancesArrangement())}
      onGone={() => dispatch(actions.setShowApplianceSettingsSavedToast(false))}
    />
  );
}
