import { Box } from '@/_shared/design-system/components/Box';
import { ProgressStepper } from '@/_shared/design-system/components/page/ProgressStepper';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { useSpoken } from '@/app/core/useSpoken';

interface StepHeadingProps {
  /** From 0. */
  place: number;
  count: number;
  title: string;
  description?: string;
  variant?: 'title_md' | 'title_lg';
}

/** The top of a step's page: how far the flow has come, and what is asked now. */
export function StepHeading({ place, count, title, description, variant = 'title_md' }: StepHeadingProps) {
  // In browsers a new step's heading gets the focus.
  useSpoken(title);
  return (
    <>
      <ProgressStepper
        variant="discrete"
        steps={count}
        currentStep={place}
        accessibilityLabel={translate('BLOCKS.FLOW.STEP', { step: place + 1, count })}
      />
      <Box gap={4}>
        <SectionTitle variant={variant}>{title}</SectionTitle>
        {!!description && <Typography variant="body_md_regular">{description}</Typography>}
      </Box>
    </>
  );
}
