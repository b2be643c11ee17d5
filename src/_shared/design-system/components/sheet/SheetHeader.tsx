import type { ReactNode } from 'react';
import { Box } from '../Box';
import { CloseButton } from '../button/CloseButton';
import { SectionTitle } from '../SectionTitle';

/** The title of a sheet, with the control that closes it. */
export function SheetHeader({ title, action, onClose }: { title?: string; action?: ReactNode; onClose?: () => void }) {
  return (
    <Box flexDirection="row" alignItems="center" gap={8}>
      <Box flex={1}>{!!title && <SectionTitle>{title}</SectionTitle>}</Box>
      {action}
      {onClose && <CloseButton onPress={onClose} />}
    </Box>
  );
}
