/*
 * Pages through the reset steps of one dongle type within a single screen. The index `currentStep`
 * is the only state: picture, text, progress and button label are derived from it. The button
 * raises the index until the last step, where it navigates to the appliance's settings instead,
 * and stepping back lowers it.
 */
import { useState } from 'react';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { ProgressStepper } from '@/_shared/design-system/components/page/ProgressStepper';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { SpokenChange } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { isDongleType, resetSteps } from '../model/dongles';

/** The instructions for the reset, one step per page. */
export function InverterResetCredentialsSlideScreen() {
  const { dongleType } = useKuvRoute<'InverterResetCredentialsSlide'>().params;
  // The route parameter may be any string, so an unknown type gets the steps of 'tresk_1p_3p'.
  const steps = resetSteps(isDongleType(dongleType) ? dongleType : 'tresk_1p_3p');
  const [currentStep, setCurrentStep] = useState(0);
  // The `!` relies on the index staying within the list, which holds because the button stops
  // raising it at the last step, and on `resetSteps` returning at least one step.
  const step = steps[currentStep]!;
  const picture = useAssetPicture(step.picture);
  const description = translate(step.description);
  // With three steps this is true at index 2.
  const isLast = currentStep === steps.length - 1;
  // The callback mustn't run on the first step: an index of -1 would leave `step` undefined.
  useStepBack(currentStep, () => setCurrentStep(currentStep - 1));
  return (
    <PageFrame
      title={translate('IN.SETTINGS.RESET_TITLE')}
      buttons={{
        buttonPrimary: {
          label: translate(isLast ? 'GLOBALS.GENERAL.DONE' : 'GLOBALS.GENERAL.NEXT'),
          onPress: () =>
            isLast ? NavigationService.navigate(Screen.ApplianceSettings) : setCurrentStep(currentStep + 1),
          testID: 'next-step',
        },
      }}
    >
      <ProgressStepper
        variant="discrete"
        steps={steps.length}
        currentStep={currentStep}
        showInternalProgress={false}
        accessibilityLabel={translate('IN.SETTINGS.STEP', { step: currentStep + 1, steps: steps.length })}
      />
      <Picture source={picture} width="100%" height={240} borderRadius={24} />
      <SpokenChange text={description}>
        <Typography variant="body_lg_regular">{description}</Typography>
      </SpokenChange>
    </PageFrame>
  );
}
