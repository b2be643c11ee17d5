/*
 * Builds a sheet from a title, an optional description, free content and up to two buttons. It
 * holds no state; visibility and closing stay with the parent.
 */
import type { BottomSheetStandardProps } from '../../model/SheetProps';
import { Box } from '../Box';
import { ButtonGroup } from '../button/ButtonGroup';
import { Typography } from '../Typography';
import { SheetHeader } from './SheetHeader';
import { SheetSurface } from './SheetSurface';

export function BottomSheetStandardContent({
  title,
  description,
  headerAction,
  isVisible,
  onClose,
  primaryButton,
  secondaryButton,
  children,
}: BottomSheetStandardProps) {
  // Without buttons the footer is falsy, so SheetSurface leaves out the footer's view together
  // with its padding.
  return (
    <SheetSurface
      isVisible={isVisible}
      onClose={onClose}
      accessibilityLabel={title}
      header={<SheetHeader title={title} action={headerAction} onClose={onClose} />}
      footer={
        (primaryButton || secondaryButton) && (
          <ButtonGroup buttonPrimary={primaryButton} buttonSecondary={secondaryButton} />
        )
      }
    >
      <Box gap={16}>
        {!!description && (
          <Typography variant="body_md_regular" colorKey="kuv_sem_color_onSurface_secondary">
            {description}
          </Typography>
        )}
        {children}
      </Box>
    </SheetSurface>
  );
}
