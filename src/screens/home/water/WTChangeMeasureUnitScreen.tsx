/*
 * Lets the user choose the unit in which water is displayed. The choice stays in a draft until
 * it's saved, and saving stores both the new unit and the one it replaces before going back. The
 * choices come from `initialButtons`, whose ids serve as the unit values and, in upper case, as
 * the ends of the text keys.
 */
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { initialButtons } from './model/quantities';
import { waterSlice } from './state/waterSlice';

const { actions, selectors } = waterSlice;

export function WTChangeMeasureUnitScreen() {
  const dispatch = useAppDispatch();
  const current = useAppSelector(selectors.getWaterTrackingUnit);
  const draft = useDraft({ unit: current });
  const title = translate('HUBS.WIDGET.CHANGE_UNIT');

  const save = () => {
    // Without this check, saving an unchanged draft would store the current unit as the previous
    // one too, and the real previous unit would be lost.
    if (draft.isChanged) {
      dispatch(actions.setWaterTrackingPreviousUnit(current));
      dispatch(actions.setWaterTrackingUnit(draft.values.unit));
    }
    NavigationService.goBack();
  };

  return (
    <DraftPage
      title={title}
      subtitle={translate('HUBS.WIDGET.WATER_TRACKING.UNIT_DESCRIPTION')}
      draft={draft}
      onSave={save}
    >
      <OneChoice
        choices={initialButtons.map(({ id, text }) => ({
          value: id,
          label: `${translate(`HUBS.WIDGET.WATER_TRACKING.UNIT.${id.toUpperCase()}`)} (${text})`,
        }))}
        value={draft.values.unit}
        onChange={(unit) => draft.change({ unit })}
        accessibilityLabel={title}
      />
    </DraftPage>
  );
}
