/*
 * Lays out one page of a guided flow around the content it is given. The flow supplies the header,
 * whose left button leads to the dashboard. Header, progress bar and foot are outside PageFrame,
 * so they stay in place while it shows a status such as loading or empty. The foot always has the
 * back button, and the main button joins it when one is given and no status is set.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { SettledButton } from '@/_shared/design-system/components/button/SettledButton';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { UnderHeaderContext } from '@/_shared/design-system/components/page/UnderHeaderContext';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { CurrentStepIndicator } from '@/_shared/kuv-ui/components/search/CurrentStepIndicator';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { GlyphMap } from '@/generated/icons/glyphs';
import type { Progress } from '../model/Progress';
import { GuidedFoot } from './GuidedFoot';
import type { GuidedFlow } from './GuidedStep';

export interface MainButton {
  label: string;
  onPress: () => void;
  /** The translated reason why it's disabled. */
  obstacle?: string;
  /**
   * Handed on to SettledButton as it is; here it is the obstacle that disables the button.
   */
  isLoading: boolean;
  testID: string;
}

/**
 * The picked props are meant for PageFrame, but `status` is also read here, since it hides the
 * main button.
 */
export interface GuidedPageProps extends Pick<PageFrameProps, 'status' | 'onRetry' | 'emptyState' | 'children'> {
  /**
   * None of these three members depends on the type of the facts, so a flow with any facts fits.
   */
  flow: Pick<GuidedFlow, 'title' | 'help' | 'Header'>;
  /** The header's subtitle. */
  subtitle?: string;
  progress: Progress;
  title?: string;
  /**
   * Shown only together with a title.
   */
  description?: string;
  /**
   * Without it, the back button returns to the previous page in the history.
   */
  onBack?: () => void;
  /**
   * Left out where pressing a card already opens the next page.
   */
  button?: MainButton;
  /** Above the buttons: what to see to before the start. */
  caution?: string;
}

/** The layout of a question or a proposal: header and progress bar at the top, back and next buttons at the bottom. */
export function GuidedPage(props: GuidedPageProps) {
  // What remains in `frame` goes to PageFrame whole, so a new prop that isn't meant for it has to
  // be taken out here.
  const { flow, subtitle, progress, title, description, onBack, button, caution, children, ...frame } = props;
  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
      <flow.Header title={translate(flow.title)} subtitle={subtitle} help={flow.help} onLeftIconPress={showDashboard} />
      <Box alignSelf="center" width="100%" maxWidth={640} paddingHorizontal={16} paddingBottom={12}>
        <CurrentStepIndicator
          stepsNumber={progress.steps}
          currentStepIndex={progress.current}
          skippedStepIndex={progress.skipped}
        />
      </Box>
      <UnderHeaderContext value>
        <PageFrame {...frame}>
          {!!title && (
            <Box gap={4}>
              <SectionTitle variant="title_lg">{title}</SectionTitle>
              {!!description && <Typography variant="body_md_regular">{description}</Typography>}
            </Box>
          )}
          {children}
        </PageFrame>
      </UnderHeaderContext>
      <GuidedFoot caution={caution}>
        <IconButton
          variant="secondary"
          iconMonochromeName={GlyphMap['arrow-left']}
          accessibilityLabel={translate('GLOBALS.GENERAL.BACK')}
          onPress={onBack ?? NavigationService.goBack}
          testID="step-back"
        />
        {button && !frame.status && (
          <Box flex={1}>
            <SettledButton {...button} isDisabled={!!button.obstacle} disabledReason={button.obstacle} isFullWidth />
          </Box>
        )}
      </GuidedFoot>
    </Box>
  );
}
