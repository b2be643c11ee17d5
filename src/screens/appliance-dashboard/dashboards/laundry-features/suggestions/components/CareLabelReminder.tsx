/*
 * Shows an info box until its button marks the popup as hidden in the store, after which nothing
 * is rendered.
 */
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { LabelWash } from '@/generated/icons/careLabels';
import { popupsSlice } from '@/notifications/state/popupsSlice';

/**
 * Both the selector and the hiding action use this key, so they must stay the same. Under a new
 * value, reminders hidden with the old one would no longer count as hidden.
 */
const MARK = 'CloseGuidedWashing';

/** A reminder to scan care labels, until the person dismisses it for good. */
export function CareLabelReminder() {
  const dispatch = useAppDispatch();
  const isHidden = useAppSelector((state) => popupsSlice.selectors.getPopup(state, MARK));
  if (isHidden) return null;
  return (
    <InfoBoxStandalone
      iconMonochromeName={LabelWash}
      description={translate('SUGGESTION.MIND_THE_LABELS')}
      button={{
        label: translate('SUGGESTION.HIDE_REMINDER'),
        onPress: () => dispatch(popupsSlice.actions.hidePopup(MARK)),
      }}
    />
  );
}
