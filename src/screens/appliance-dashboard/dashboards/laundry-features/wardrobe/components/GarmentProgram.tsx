/*
 * Suggests a program for a set of care symbols, or explains why there is none. GarmentProgram
 * decides whether the appliance is suitable at all, and Advice then requests the care rules and
 * has adviceOf pick the one for the washing or drying symbol. The rules come from the store, so
 * the advice is worked out again when they arrive or the symbols change.
 */
import { useCallback, useEffect } from 'react';
import { pageStatusOf } from '@/_shared/blocks/page-status/model/Progress';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { garmentsSlice } from '../../state/garmentsSlice';
import { SuggestedProgram } from '../../suggestions/components/SuggestedProgram';
import { useSuggestion } from '../../suggestions/useSuggestion';
import { useLaundryType } from '../../useLaundryType';
import { adviceOf } from '../model/careSymbols';
import { takesGarments } from '../model/takesGarments';
import { symbolIcons } from './symbolIcons';

const { actions, selectors } = garmentsSlice;

interface GarmentProgramProps {
  /**
   * May include names that belong to no group. They are ignored when the symbol is looked up.
   */
  symbols: readonly string[] | undefined;
}

function Advice({ symbols, isDryer }: GarmentProgramProps & { isDryer: boolean }) {
  const dispatch = useAppDispatch();
  const rules = useAppSelector(selectors.getInventoryListRules);
  const status = pageStatusOf(useAppSelector((state) => selectors.getProgress(state, 'rules')));
  // Without a rule the symbol's name decides: WASH_40 and TUMBLE_LOW still get a suggestion,
  // whereas HAND_WASH and LINE_DRY are kept out.
  const { symbol, advice, isKeptOut } = adviceOf(symbols, isDryer, rules);
  const suggestion = useSuggestion('laundry', advice);
  // Serves the first request and the retry button. It has to keep its identity between renders, or
  // the effect below would send a request after each of them.
  const ask = useCallback(() => void dispatch(actions.retrieveInventoryListRules()), [dispatch]);
  useEffect(ask, [ask]);

  const machine = isDryer ? 'DRYER' : 'WASHER';
  // The order of these returns matters. A missing symbol is reported first, as no rule could help
  // then. The status comes before isKeptOut, because without loaded rules a HAND_WASH garment
  // would look kept out too early.
  if (!symbol) return <InfoBoxStandalone description={translate(`WARDROBE.${machine}.SYMBOL_MISSING`)} />;
  if (status) return <PageStatus status={status} onRetry={ask} />;
  if (!isKeptOut) return <SuggestedProgram suggestion={suggestion} tip={advice?.tip} />;
  return (
    <InfoBoxStandalone
      type="warning"
      iconMonochromeName={symbolIcons[symbol]}
      description={translate(`WARDROBE.${machine}.KEEP_OUT`)}
    />
  );
}

/** The active appliance's program that matches a care label. Hidden without a washer or dryer. */
export function GarmentProgram({ symbols }: GarmentProgramProps) {
  const type = useLaundryType();
  const name = useFromAppliance((appliance) => appliance && getApplianceLabel(appliance));
  // Only 'TD' is judged by the drying symbol, the other accepted types by the washing symbol. The
  // type is also the key of Advice, so a change of type mounts it afresh and requests the rules
  // again.
  if (!takesGarments(type) || !name) return null;
  return (
    <PageSection title={translate('WARDROBE.PROGRAM_FOR', { name })}>
      <Advice key={type} symbols={symbols} isDryer={type === 'TD'} />
    </PageSection>
  );
}
