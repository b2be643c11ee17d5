/*
 * Lays out a step in the shared frame and turns up to two button records into a sticky panel at
 * its foot. The subtitle becomes the frame's title.
 */
import type { ReactNode } from 'react';
import { StickyBottomPanel } from '@/_shared/design-system/components/button/StickyBottomPanel';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { StepFrame } from './StepFrame';

interface MultiStepFlowProps {
  subtitle?: string;
  description?: string;
  stickyBottomPrimary?: ButtonRecord;
  stickyBottomSecondary?: ButtonRecord;
  children?: ReactNode;
}

/** A step of a flow: what to do, and the buttons that lead on. */
export function MultiStepFlow(props: MultiStepFlowProps) {
  const { subtitle, description, stickyBottomPrimary, stickyBottomSecondary, children } = props;
  // One button is enough for a panel; with neither, the frame gets no footer. The secondary
  // button's own variant is spread after the default one and so wins.
  const hasButtons = stickyBottomPrimary || stickyBottomSecondary;
  return (
    <StepFrame
      title={subtitle}
      description={description}
      footer={
        hasButtons && (
          <StickyBottomPanel
            buttonPrimary={stickyBottomPrimary}
            buttonSecondary={stickyBottomSecondary && { variant: 'secondary', ...stickyBottomSecondary }}
          />
        )
      }
    >
      {children}
    </StepFrame>
  );
}

MultiStepFlow.displayName = 'MultiStepFlow';
