import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { HeaderPlaceholder } from './HeaderPlaceholder';

interface HeaderHubProps {
  title: string;
  buttonText?: string;
  onPressButtonText?: () => void;
  /** The skeleton includes a second button. */
  showCustomAction?: boolean;
  showCustomRightAction?: boolean;
  customActionRightContent?: ReactNode;
  isLoadingHub?: boolean;
}

/** The title of a section on the home screen, with its buttons. */
export function HeaderHub(props: HeaderHubProps) {
  const { title, buttonText, onPressButtonText, showCustomRightAction = false, customActionRightContent } = props;
  if (props.isLoadingHub) return <HeaderPlaceholder showButtonLeft={props.showCustomAction ?? false} />;
  return (
    <Box width="100%" minHeight={44} flexDirection="row" alignItems="center" justifyContent="space-between" gap={8}>
      <Box flex={buttonText || showCustomRightAction ? 4 : 1}>
        <Typography variant="title_sm" numberOfLines={1} headingLevel={2}>
          {title}
        </Typography>
      </Box>
      {!!buttonText && <LinkButton label={buttonText} onPress={() => onPressButtonText?.()} />}
      {showCustomRightAction && customActionRightContent}
    </Box>
  );
}
