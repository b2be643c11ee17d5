/*
 * Lays out a section's title with an optional text button and optional content at the right, or a
 * skeleton while the section loads. With large text the row may wrap, so the buttons move below
 * the title instead of squeezing it.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { HeaderPlaceholder } from './HeaderPlaceholder';

interface HeaderHubProps {
  title: string;
  buttonText?: string;
  onPressButtonText?: () => void;
  /** The skeleton includes a second button. */
  showCustomAction?: boolean;
  /**
   * customActionRightContent is rendered only if this is true; passing the content alone shows
   * nothing.
   */
  showCustomRightAction?: boolean;
  customActionRightContent?: ReactNode;
  isLoadingHub?: boolean;
}

/** The title of a section on the home screen, with its buttons. */
export function HeaderHub(props: HeaderHubProps) {
  const { title, buttonText, onPressButtonText, showCustomRightAction = false, customActionRightContent } = props;
  const isLargeText = useIsLargeText();
  // An empty buttonText counts as no button, and without any button the container and its gap are
  // left out.
  const hasButtons = !!buttonText || showCustomRightAction;
  // Stays below the hook: returning before it would change the number of hooks between renders,
  // which React forbids.
  if (props.isLoadingHub) return <HeaderPlaceholder showButtonLeft={props.showCustomAction ?? false} />;
  return (
    <Box
      width="100%"
      minHeight={44}
      flexDirection="row"
      flexWrap={isLargeText ? 'wrap' : undefined}
      alignItems="center"
      justifyContent="space-between"
      gap={8}
    >
      <Box flex={isLargeText ? undefined : 1}>
        <SectionTitle numberOfLines={1}>{title}</SectionTitle>
      </Box>
      {hasButtons && (
        <Box flexDirection="row" alignItems="center" gap={8}>
          {!!buttonText && <LinkButton label={buttonText} onPress={() => onPressButtonText?.()} />}
          {showCustomRightAction && customActionRightContent}
        </Box>
      )}
    </Box>
  );
}
