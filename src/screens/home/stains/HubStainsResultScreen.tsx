/*
 * Shows the washing advice for one stain query, which arrives complete in the route parameters.
 * The screen dispatches the request itself, and the epic stores the answer in `stainsSlice`, from
 * where the selectors bring it back here. The page status depends on this query, so advice left
 * over from an earlier one isn't taken for the answer.
 */
import { useCallback, useEffect } from 'react';
import { pageStatusOf } from '@/_shared/blocks/page-status/model/Progress';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { WashingCard } from './components/WashingCard';
import { stainKey } from './model/stainKey';
import { stainsSlice } from './state/stainsSlice';

const { actions, selectors } = stainsSlice;

export function HubStainsResultScreen() {
  const dispatch = useAppDispatch();
  const query = useKuvRoute<'HubStainsResult'>().params;
  const { stain, fabric, colour, preTreatment } = query;
  // The query is passed to the selector because the slice holds a single piece of advice, which
  // may belong to another query.
  const status = pageStatusOf(useAppSelector((state) => selectors.getAdviceProgress(state, query)));
  // Empty until advice is stored, or when the advice names no such step; the section before
  // washing is then left out.
  const firstStep = useAppSelector(selectors.getStainsResultsPreTreatment);
  // These selectors are hooks inside an object literal. They have to run in the same order on each
  // render, so none of them may become conditional.
  const washing = {
    suggestedProgram: useAppSelector(selectors.getStainsResultsSuggestedProgram),
    suggestedTemp: useAppSelector(selectors.getStainsResultsTemp),
    suggestedDetergent: useAppSelector(selectors.getStainsResultsSuggestedDetergent),
    additive: useAppSelector(selectors.getStainsResultsAdditive),
  };
  // Depends on the four values and not on `query`, so a new parameter object with equal values
  // causes no second request. `void` makes the callback return undefined, since an effect would
  // take a returned value for its cleanup.
  const ask = useCallback(
    () => void dispatch(actions.retrieveStainsResults({ stain, fabric, colour, preTreatment })),
    [dispatch, stain, fabric, colour, preTreatment],
  );
  // Asks on opening and whenever one of the four values changes. If the stored advice already
  // belongs to this query, the status stays ready while the new request runs.
  useEffect(ask, [ask]);

  // Leads to the appliances and not back to the questions. The button is left out as long as there
  // is a page status to show.
  const done = { label: translate('GLOBALS.GENERAL.DONE'), onPress: () => NavigationService.navigate('MyAppliances') };
  return (
    <PageFrame
      title={translate('HUBS.WIDGET.STAINS')}
      status={status}
      onRetry={ask}
      buttons={status ? undefined : { buttonPrimary: done }}
    >
      <Box flexDirection="row" alignItems="center" gap={16}>
        <Illustration name="COLORFUL_TSHIRT" size="md" />
        <Box flex={1}>
          <SectionTitle variant="title_md">{translate(stainKey('STAINS', stain))}</SectionTitle>
          <Typography variant="body_md_regular">
            {translate(stainKey('FABRICS', fabric))} · {translate(stainKey('COLOURS', colour))}
          </Typography>
        </Box>
      </Box>
      {!!firstStep && (
        <PageSection title={translate('HUBS.WIDGET.STAINS_WIDGET.BEFORE_WASHING')}>
          <CardFrame padding={16} borderRadiusKey="kuv_sem_border_radius_lg">
            <Typography variant="body_md_regular">{translate(stainKey('PRE_TREATMENT', firstStep))}</Typography>
          </CardFrame>
        </PageSection>
      )}
      <PageSection title={translate('HUBS.WIDGET.STAINS_WIDGET.WASHING')}>
        <WashingCard {...washing} />
      </PageSection>
      <InfoBox.Standalone
        iconMonochromeName="icon.cross.info"
        description={translate('HUBS.WIDGET.STAINS_WIDGET.CAUTION')}
      />
    </PageFrame>
  );
}
