import { Box } from '../Box';
import { CloseButton } from '../button/CloseButton';
import { Typography } from '../Typography';

/** The title of a sheet, with the control that closes it. */
export function SheetHeader({ title, onClose }: { title?: string; onClose?: () => void }) {
  return (
    <Box flexDirection="row" alignItems="center" gap={8}>
      <Box flex={1}>
        {!!title && (
          <Typography variant="title_sm" headingLevel={2}>
            {title}
          </Typography>
        )}
      </Box>
      {onClose && <CloseButton onPress={onClose} />}
    </Box>
  );
}
