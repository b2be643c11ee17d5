/*
 * Lays out a sheet whose header holds, in this order, a back button, a leading element, the title,
 * an action and a close button; all but the title and the close button are optional. Header and
 * body are put together here, while visibility, closing and the footer are passed on to the
 * surface as they are. Going back and closing are separate callbacks, so a drawer with several
 * views can tell them apart.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { CloseButton } from '@/_shared/design-system/components/button/CloseButton';
import type { IconButtonProps } from '@/_shared/design-system/components/button/IconButton';
import { SheetHeader } from '@/_shared/design-system/components/sheet/SheetHeader';
import { SheetSurface } from '@/_shared/design-system/components/sheet/SheetSurface';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

/**
 * Leaves out the variant, which is up to the component that renders the button: ghost in this
 * header, secondary in `DrawerConfirmFooter`.
 */
export type DrawerAction = Pick<IconButtonProps, 'iconMonochromeName' | 'accessibilityLabel' | 'onPress'>;

interface PurifierDrawerProps {
  isVisible: boolean;
  title: string;
  description?: string;
  /** Set for a view that was opened from another view of the drawer. */
  onBack?: () => void;
  /** Rendered before the title. */
  leading?: ReactNode;
  /** A button after the title. */
  action?: DrawerAction;
  /**
   * Used by the close button and, with the other sheet props, by the surface.
   */
  onClose: () => void;
  footer?: ReactNode;
  children?: ReactNode;
}

/** A sheet with controls in its header. */
export function PurifierDrawer({
  title,
  description,
  onBack,
  leading,
  action,
  children,
  ...sheet
}: PurifierDrawerProps) {
  // The title's box takes all the free width, which keeps the action and the close button at the
  // far end.
  const header = (
    <Box flexDirection="row" alignItems="center" gap={8}>
      {onBack && (
        <Button.Icon
          variant="ghost"
          iconMonochromeName="icon.common.arrow-back"
          accessibilityLabel={translate('GLOBALS.GENERAL.BACK')}
          onPress={onBack}
          testID="drawer-back"
        />
      )}
      {leading}
      <Box flex={1}>
        <SheetHeader title={title} />
      </Box>
      {action && <Button.Icon {...action} variant="ghost" />}
      <CloseButton onPress={sheet.onClose} />
    </Box>
  );
  return (
    <SheetSurface {...sheet} accessibilityLabel={title} header={header}>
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
