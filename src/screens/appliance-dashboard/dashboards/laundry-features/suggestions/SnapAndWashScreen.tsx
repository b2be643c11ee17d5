/*
 * Sends a photo of the laundry or the dishes for advice and shows the suggested program with a
 * button to start it. The outer component holds the photo's path, which decides between the camera
 * page and the outcome. The outcome sends the photo on mount, reads the advice from
 * `guidedWashingSlice` and sends the same photo again on a retry. When it unmounts it stops the
 * request and clears the advice, so the next photo starts without an old result.
 */
import { useCallback, useEffect, useState } from 'react';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import { guidedWashingSlice } from '@/appliances/state/guidedWashingSlice';
import type { PhotoAdvice } from '@/services/model/records/programAdvice';
import { getQuickActionDrawerDescriptions } from '../../laundry/model/getQuickActionDrawerDescriptions';
import { PhotoScreen } from '../PhotoScreen';
import { useFirstTimeGuide } from '../useFirstTimeGuide';
import { useLaundryType } from '../useLaundryType';
import { CareLabelReminder } from './components/CareLabelReminder';
import { SuggestedProgram } from './components/SuggestedProgram';
import { startOf } from './components/startOf';
import { useAsking } from './useAsking';
import { useSuggestion } from './useSuggestion';

const { actions, selectors } = guidedWashingSlice;

/**
 * Either range may be missing, and its text is then undefined. A `tempRange` of 30 and 40 becomes
 * '30–40'; durations are formatted one by one before they're joined.
 */
const rangesOf = ({ tempRange, durationRange }: PhotoAdvice) => ({
  rangedTemperatureTurbidimeter: tempRange?.join('–'),
  rangedDurationTurbidimeter: durationRange?.map((minutes) => hoursAndMinutes(minutes)).join(' – '),
});

function Outcome({
  imagePath,
  isForDishes,
  onRetake,
}: {
  imagePath: string;
  isForDishes: boolean;
  onRetake: () => void;
}) {
  const advice = useAppSelector((state) => selectors.getGuidedWashing(state).suggestedProgram);
  const { ask, status } = useAsking('suggestion', !!advice);
  // Depends on `tempRange` alone: advice with just a `durationRange` gets no ranges. If there are
  // ranges, the page shows the tip 'DECIDES_ITSELF' in place of the advice's own.
  const ranges = advice?.tempRange && rangesOf(advice);
  const suggestion = useSuggestion(isForDishes ? 'dishesPhoto' : 'laundryPhoto', advice, ranges);

  // Serves both the effect and the retry button. It changes with the photo or the kind of
  // appliance, which makes the effect send again. The reset goes first, so that `!!advice` is
  // false while the answer is awaited.
  const send = useCallback(
    () =>
      ask(
        actions.resetSuggestedProgram(),
        isForDishes
          ? actions.retrieveSnapAndWashDW({ imagePath, data: { applianceType: 'DW' } })
          : actions.retrieveSnapAndWashSuggestedProgram({ imagePath }),
      ),
    [ask, imagePath, isForDishes],
  );
  // The cleanup runs on unmount and before `send` is replaced. Without the stop, a late answer
  // could reach the store after the reset and appear as the result of the next photo.
  useEffect(() => {
    send();
    return () => ask(actions.stopRetrieveSnapAndWash(), actions.resetSuggestedProgram());
  }, [send, ask]);
  // Ties the step back to the same handler as the button for another photo, so both return to the
  // camera page.
  useStepBack(true, onRetake);

  // The key is built from the service's answer and may have no text, or end in 'undefined' before
  // there's any advice. It's therefore checked before the line is shown.
  const seen = `SUGGESTION.SEEN.${advice?.seen}`;
  const retake = { label: translate('SUGGESTION.ANOTHER_PHOTO'), onPress: onRetake };
  return (
    <PageFrame
      title={translate('LAUNDRY_MENU.SNAP_AND_WASH')}
      status={status}
      onRetry={send}
      buttons={status ? undefined : { buttonPrimary: { ...startOf(suggestion), testID: 'next' }, buttonGhost: retake }}
    >
      <PageSection gap={8}>
        <Picture source={{ uri: imagePath }} height={150} borderRadius={16} />
        {checkTranslationAccuracy(seen) && <Typography variant="body_md_regular">{translate(seen)}</Typography>}
      </PageSection>
      <PageSection title={translate('SUGGESTION.TITLE')}>
        <SuggestedProgram
          suggestion={suggestion}
          tip={ranges ? 'DECIDES_ITSELF' : advice?.tip}
          shown={ranges?.rangedDurationTurbidimeter ? { duration: ranges.rangedDurationTurbidimeter } : undefined}
        />
      </PageSection>
      {!isForDishes && <CareLabelReminder />}
    </PageFrame>
  );
}

/** Suggests a program from a photo of the laundry or the dishes. */
export function SnapAndWashScreen() {
  const isForDishes = useLaundryType() === 'DW';
  const [imagePath, setImagePath] = useState<string>();
  // Stands before the early return, since React needs the same hooks in the same order at each
  // render.
  useFirstTimeGuide('WalkthroughScreen');

  // A retake clears the path, which unmounts `Outcome` and so triggers its cleanup; a new photo
  // then mounts a fresh one.
  if (imagePath)
    return <Outcome imagePath={imagePath} isForDishes={isForDishes} onRetake={() => setImagePath(undefined)} />;
  return (
    <PhotoScreen
      title={translate('LAUNDRY_MENU.SNAP_AND_WASH')}
      guide={
        isForDishes
          ? {
              overlayType: 'DW_LOWER_BASKET',
              centeredMessage: translate('SNAP_AND_WASH.TUTORIAL.STEP_1_DW_DESCRIPTION'),
            }
          : { overlayType: 'SNAP_AND_WASH', centeredMessage: getQuickActionDrawerDescriptions('SNAP_WASH', 'WM') }
      }
      origin={{ isWashing: true }}
      onPhoto={setImagePath}
      foot={
        <LinkButton
          label={translate('SUGGESTION.QUESTIONS_INSTEAD')}
          onPress={() => NavigationService.replace('GuidedWashing')}
        />
      }
    />
  );
}
