/*
 * Leads step by step through a cleaning or a troubleshooting, and asks at the end whether it
 * worked. The screen picks a flow from the route, the appliance and its faults, and Flow then runs
 * it. Slides from the cloud take precedence over the flow's own. One index, kept in Flow, drives
 * the header, the title and the slides together, and useHelpEnding decides what follows the last
 * slide.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { UnderHeaderContext } from '@/_shared/design-system/components/page/UnderHeaderContext';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { getTranslatedText, translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { Appliance } from '@/appliances/model/Appliance';
import { typeInSight } from '@/appliances/model/laundryUnits';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getMayBeInstalling } from '@/screens/enrollment/firmware/local/state/getMayBeInstalling';
import { modelQueryOf } from '../model/queries';
import type { ApplianceHelpParams } from '../model/routes';
import { waysToAssistance } from '../model/waysToAssistance';
import { useAssistance } from '../useAssistance';
import { ApplianceHelpHeaderContainer } from './components/ApplianceHelpHeader';
import { AssistanceLinks } from './components/AssistanceLinks';
import { TroubleshootingPage } from './components/TroubleshootingPage';
import { faultCodesOf } from './model/faults';
import type { HelpFlow } from './model/HelpFlow';
import { helpFlowFor } from './model/helpFlows';
import { useCloudSlides } from './useCloudSlides';
import { useHelpEnding } from './useHelpEnding';

interface FlowProps {
  flow: HelpFlow;
  appliance: Appliance;
  params: ApplianceHelpParams;
}

function Flow({ flow, appliance, params }: FlowProps) {
  const { header, category, totalSlides, tdDryingTechnology: dryingTechnology } = params;
  // The defaults apply only to undefined. These are translation keys, not finished texts, and are
  // translated where the page is rendered.
  const { buttonTextNext = 'GLOBALS.GENERAL.NEXT', buttonTextDone = 'GLOBALS.GENERAL.DONE' } = params;
  const errorCodes = faultCodesOf(params, typeInSight(appliance));
  const fromCloud = useCloudSlides({ tutorial: flow.tutorial, appliance, errorCodes, dryingTechnology });
  // The flow's own counter comes before the one from the route. Done calls finish, and the popup
  // is visible while isAsking is true. Closing the popup counts as "not yet", the same as its
  // second button.
  const ending = useHelpEnding({
    ending: flow.ending,
    counter: flow.counter ?? params.counter,
    appliance,
    errorCodes,
    hasCategory: !!category,
  });
  const assistance = waysToAssistance(useAssistance(modelQueryOf(appliance)));
  // Also selects the cloud's title for the current slide, so titles and slides have to be in the
  // same order.
  const [index, setIndex] = useState(0);
  // No slides from the cloud, for whatever reason, means the built-in ones. During loading this
  // already holds the built-in slides, so the page and the step count both check isLoading to keep
  // them from flashing up.
  const slides = fromCloud.slides.length > 0 ? fromCloud.slides : flow.slides;
  const isTrouble = flow.ending === 'troubleshooting';

  // Of totalSlides only the value 0 matters, which hides the step count. With a totalSlides of 5
  // and 3 slides, the header still gets 3. The title is the route's if given, then the cloud's for
  // this slide, then the flow's.
  return (
    <UnderHeaderContext value>
      <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
        <ApplianceHelpHeaderContainer
          title={header ?? (isTrouble ? 'GLOBALS.GENERAL.TROUBLESHOOTING' : 'APPLIANCE_HELP.HEADER')}
          leftAction={NavigationService.goBack}
          applianceHelpStepIndex={index}
          applianceHelpTotalSteps={totalSlides === 0 || fromCloud.isLoading ? 0 : slides.length}
        />
        {fromCloud.isLoading ? (
          <PageFrame status="loading" skeleton={<SkeletonBlock height={360} />} />
        ) : (
          <TroubleshootingPage
            title={getTranslatedText(params.title ?? fromCloud.titles[index] ?? flow.title)}
            description={
              errorCodes.length > 0
                ? translate('APPLIANCE_HELP.FAULT_CODE', { count: errorCodes.length, codes: errorCodes.join(', ') })
                : undefined
            }
            slides={slides}
            index={index}
            onIndexChange={setIndex}
            nextLabel={translate(buttonTextNext)}
            doneLabel={translate(buttonTextDone)}
            onDone={ending.finish}
          >
            {isTrouble && <AssistanceLinks {...assistance} />}
          </TroubleshootingPage>
        )}
        <Popup.Standard
          isVisible={ending.isAsking}
          illustrationName="SUCCESS"
          contents={[
            {
              title: translate(isTrouble ? 'APPLIANCE_HELP.SOLVED_TITLE' : 'APPLIANCE_HELP.DONE_TITLE'),
              description: translate(
                isTrouble ? 'APPLIANCE_HELP.SOLVED_DESCRIPTION' : 'APPLIANCE_HELP.DONE_DESCRIPTION',
              ),
            },
          ]}
          primaryButton={{ label: translate('GLOBALS.GENERAL.YES_I_DID'), onPress: ending.confirm }}
          secondaryButton={{ label: translate('APPLIANCE_HELP.NOT_YET'), onPress: ending.dismiss }}
          onCloseHandler={ending.dismiss}
        />
      </Box>
    </UnderHeaderContext>
  );
}

/** Walks through a cleaning, or through what to do about a fault. */
export function ApplianceHelpScreen() {
  const { params } = useKuvRoute<'ApplianceHelp'>();
  const appliance = useAppSelector(appliancesSlice.selectors.getActiveAppliance);
  // Stands before the check for an appliance, since hooks can't follow an early return. The
  // selector therefore has to cope with an undefined appliance.
  const mayBeInstalling = useAppSelector((state) => getMayBeInstalling(state, appliance));
  if (!appliance) return <PageFrame status="loading" />;

  // Flow derives the same codes again from the same input. Here they choose the flow and form part
  // of its key, so a change of codes alone, say from E1 to E1 and E2, also starts again at the
  // first slide.
  const errorCodes = faultCodesOf(params, typeInSight(appliance));
  const hasFault = errorCodes.length > 0;
  const flow = helpFlowFor({ tutorial: params.tutorial, appliance, hasFault, mayBeInstalling });
  // The key resets the state when a notice opens another tutorial on the same route.
  return <Flow key={[flow.tutorial, ...errorCodes].join()} flow={flow} appliance={appliance} params={params} />;
}
