/*
 * Gives the enrollment steps a common frame, so that a step only supplies texts, buttons and its
 * own content. The props are handed on to the animated step, the illustration and the panel at the
 * bottom, while the stage goes to the progress bar in the header. No state is kept here.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { StickyBottomPanel } from '@/_shared/design-system/components/button/StickyBottomPanel';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { AnimatedStep } from '@/_shared/kuv-ui/components/flows/AnimatedStep';
import { AnimationWithIllustration } from '@/_shared/kuv-ui/components/flows/AnimationWithIllustration';
import type { IllustrationName } from '@/media/icons/model/illustrations';
import { useStage, type Stage } from './useStage';

export interface EnrollmentPageProps {
  title?: string;
  description?: string;
  /**
   * Without an illustration there is no ring either, but the status "danger" still marks the page
   * as an alert.
   */
  illustrationName?: IllustrationName;
  /** The ring around the illustration: rotating while work is in progress ("brand"), red after a failure ("danger"). */
  status?: 'brand' | 'danger';
  stage?: Stage;
  primary?: ButtonRecord;
  secondary?: ButtonRecord;
  ghost?: ButtonRecord;
  /** At the foot of a page without buttons. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** The layout of every enrollment page: text, picture and buttons. */
export function EnrollmentPage(props: EnrollmentPageProps) {
  const { title, description, illustrationName, status, stage, primary, secondary, ghost, footer, children } = props;
  // Called even without a stage, because that is what removes the bar that an earlier page has
  // set.
  useStage(stage);
  // Stays undefined if no button is given, which lets `??` below fall back to the footer. With at
  // least one button the footer isn't shown.
  const buttons = (primary || secondary || ghost) && (
    <StickyBottomPanel buttonPrimary={primary} buttonSecondary={secondary} buttonGhost={ghost} />
  );
  return (
    <AnimatedStep
      title={title}
      description={description}
      isAlert={status === 'danger'}
      stickyBottomChildren={buttons ?? footer}
    >
      {illustrationName && (
        <Box flexGrow={1} alignItems="center" justifyContent="center">
          {status ? (
            <AnimationWithIllustration illustrationName={illustrationName} animationStatus={status} />
          ) : (
            <Illustration name={illustrationName} size="xl" />
          )}
        </Box>
      )}
      {children}
    </AnimatedStep>
  );
}
