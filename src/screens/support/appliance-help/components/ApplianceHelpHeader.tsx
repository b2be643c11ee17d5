/*
 * Draws the header of a help tutorial, with or without a step bar. The container asks two store
 * selectors which of the two headers applies and passes its props on to the one it picks. In the
 * stepper version, the step count then decides whether the bar is drawn.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { ProgressStepper } from '@/_shared/design-system/components/page/ProgressStepper';
import { DefaultHeader } from '@/_shared/kuv-ui/components/headers/DefaultHeader';
import { DefaultHeaderContainer } from '@/_shared/kuv-ui/components/headers/DefaultHeaderContainer';
import type { DefaultHeaderProps } from '@/_shared/kuv-ui/components/headers/DefaultHeaderProps';
import { useAppSelector } from '@/app/core/hooks';
import { getIsDW, getIsWC } from '@/appliances/state/applianceFacts';

interface StepHeaderProps extends DefaultHeaderProps {
  /**
   * Reaches the stepper unchanged as `currentStep`, so it has to count the way the stepper does.
   */
  applianceHelpStepIndex: number;
  /**
   * With 0 or 1 there is no bar, only the header.
   */
  applianceHelpTotalSteps: number;
}

/** Shows below the title how far the tutorial has come. */
export const ApplianceHelpHeader = ({
  applianceHelpStepIndex,
  applianceHelpTotalSteps,
  ...header
}: StepHeaderProps) => (
  <>
    <DefaultHeader {...header} useNewDSHeader />
    {applianceHelpTotalSteps > 1 && (
      <Box width="100%" maxWidth={640} alignSelf="center" paddingHorizontal={16} paddingBottom={8}>
        <ProgressStepper
          variant="discrete"
          steps={applianceHelpTotalSteps}
          currentStep={applianceHelpStepIndex}
          showInternalProgress={false}
        />
      </Box>
    )}
  </>
);

/**
 * `useNewDSHeader` comes after the spread, so a caller's props can't switch it off.
 */
export function ApplianceHelpHeaderContainer(props: StepHeaderProps) {
  const hasSteps = useAppSelector((state) => getIsDW(state) || getIsWC(state));
  return hasSteps ? <ApplianceHelpHeader {...props} /> : <DefaultHeaderContainer {...props} useNewDSHeader />;
}
