/*
 * Starts a recognition when the page opens and shows what the store holds about it. Outcome goes
 * from a spinner to either the recipes found or an empty state that offers another try or a manual
 * choice. The page and Outcome share nothing but the slice: one dispatches the request, the other
 * reads the answer. Leaving the page clears the recognition.
 */
import { useEffect } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { clustersByLikeness } from '../model/clusters';
import { getPreheatAnalyzingContent } from '../model/getPreheatAnalyzingContent';
import { ovenCameraSlice } from '../state/ovenCameraSlice';
import { RecipesFound } from './RecipesFound';
import { StepPage } from './StepPage';
import { useClusters } from './useClusters';
import { useTolvitastePopups } from './useTolvitastePopups';

const { actions, selectors } = ovenCameraSlice;

/**
 * Keyed by the status of the recognition. Each text key also needs a twin with the suffix
 * _DESCRIPTION, such as OV.TOLVITASTE.EMPTY_OVEN_DESCRIPTION.
 */
const failures = {
  empty: { illustrationName: 'NO_DISHES', key: 'OV.TOLVITASTE.EMPTY_OVEN' },
  found: { illustrationName: 'SEARCH', key: 'OV.TOLVITASTE.UNKNOWN_DISH' },
  unanswered: { illustrationName: 'CAMERA', key: 'OV.TOLVITASTE.NO_ANSWER' },
} as const;

function Outcome() {
  const dispatch = useAppDispatch();
  const clusters = useClusters();
  const recognition = useAppSelector(selectors.getRecognition);

  // An answer alone isn't enough: the candidates can only be sorted into dishes once the clusters
  // have arrived too, so the spinner stays until both are there.
  if (!clusters || !recognition || recognition.is === 'asked') {
    return (
      <StepPage content={getPreheatAnalyzingContent()}>
        <Spinner size={32} color={colors.veniceBlu} />
      </StepPage>
    );
  }

  const classification = recognition.is === 'found' ? recognition.classification : [];
  // The list can be empty even for a found recognition. Then likeliest is undefined and the page
  // falls through to the text for an unknown dish.
  const [likeliest, ...others] = clustersByLikeness(classification, clusters);
  if (likeliest)
    return <RecipesFound classification={classification} clusters={clusters} order={[likeliest, ...others]} />;

  const { illustrationName, key } = failures[recognition.is];
  return (
    <PageFrame
      title={translate('OV.TOLVITASTE.STEPS.FOOD_ANALYSIS')}
      status="empty"
      emptyState={{ illustrationName, title: translate(key), description: translate(`${key}_DESCRIPTION`) }}
      buttons={{
        buttonPrimary: {
          label: translate('GLOBALS.GENERAL.TRY_AGAIN'),
          // Sets the recognition back to "asked", which brings the spinner back without leaving
          // the page.
          onPress: () => dispatch(actions.startRecognition()),
        },
        buttonGhost: {
          label: translate('OV.TOLVITASTE.CHOOSE_MYSELF'),
          onPress: () => NavigationService.navigate('AllTolvitasteRecipes'),
        },
      }}
    />
  );
}

/** Runs the recognition, and shows its result. */
export function TolvitasteRecognition() {
  const dispatch = useAppDispatch();
  const popups = useTolvitastePopups({ isRecognising: true });
  useEffect(() => {
    dispatch(actions.startRecognition());
    // Besides removing the result, so that the next visit doesn't begin with the old one, this
    // makes the slice ignore an answer that arrives after the page was left.
    return () => void dispatch(actions.resetTolvitasteClassification());
  }, [dispatch]);

  return (
    <>
      <Outcome />
      {popups}
    </>
  );
}
