/*
 * Lets the person pick a capacity on a wheel and keeps it in the store. The value is in grams
 * throughout, in the store, the draft and the wheel; only the labels are in kilograms, so 7500 is
 * shown as 7.5. Turning the wheel changes just the draft, and the store follows on saving.
 */
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { NumberWheel } from '@/_shared/blocks/option-drawer/NumberWheel';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import { hubsSlice } from '../state/hubsSlice';

/** From 3 to 18 kilograms, as machines are labelled, in steps of a half. */
const capacities = Array.from({ length: 31 }, (_, step) => 3000 + step * 500);

/** Chooses a washing machine's capacity when the app can't read it from the machine. */
export function HubLoadCapacitySelectScreen() {
  const dispatch = useAppDispatch();
  const draft = useDraft({ grams: useAppSelector(hubsSlice.selectors.getMaxCapacityVSWidget) });
  const title = translate('HUBS.CAPACITY.TITLE');

  // Receives the draft's values from the page. Nothing is awaited: the value is dispatched and the
  // page closes in the same call, so there is no saving or failed state to show.
  const updateMaxCapacity = ({ grams }: { grams: number }) => {
    dispatch(hubsSlice.actions.setMaxCapacityVirtualScaleWidget(grams));
    NavigationService.goBack();
  };

  return (
    <DraftPage title={title} subtitle={translate('HUBS.CAPACITY.DESCRIPTION')} draft={draft} onSave={updateMaxCapacity}>
      <NumberWheel
        data={capacities.map((grams) => ({ value: grams, label: numberText(grams / 1000) }))}
        value={draft.values.grams}
        onChange={(grams) => draft.change({ grams })}
        unit="kg"
        accessibilityLabel={title}
      />
      <InfoBox.Standalone iconMonochromeName="icon.cross.info" description={translate('HUBS.CAPACITY.WHERE')} />
    </DraftPage>
  );
}
