import { translate } from '@/app/core/translate';
import { Box } from '../Box';
import { IconButton } from '../button/IconButton';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';

/** The title of a sheet, with the control that closes it. */
export function SheetHeader({ title, onClose }: { title?: string; onClose?: () => void }) {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <Box flexDirection="row" alignItems="center" gap={8}>
      <Box flex={1}>
        {!!title && (
          <Typography variant="title_sm" headingLevel={2}>
            {title}
          </Typography>
        )}
      </Box>
      {onClose && (
        <IconButton
          iconMonochromeName="icon.common.close"
          accessibilityLabel={translate('DS.ACCESSIBILITY.CLOSE')}
          color={colors.kuv_sem_color_onSurface_primary}
          onPress={onClose}
        />
      )}
    </Box>
  );
}
