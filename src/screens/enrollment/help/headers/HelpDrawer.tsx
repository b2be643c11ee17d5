import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';

interface HelpDrawerProps {
  /** A text key. */
  title?: string;
  isVisible: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** Closes when the page loses focus, as the enrollment may navigate on while the help is open. */
export function HelpDrawer({ title, isVisible, onClose, children }: HelpDrawerProps) {
  const isFocused = useIsFocused();
  return (
    <BottomSheet.Standard
      title={title && translate(title).toLocaleUpperCase()}
      isVisible={isVisible && isFocused}
      onClose={onClose}
    >
      <Box minHeight={200} gap={16}>
        {!!title && <Box height={1} backgroundColorKey="kuv_sem_color_stroke_divider_primary" />}
        {children}
      </Box>
    </BottomSheet.Standard>
  );
}
