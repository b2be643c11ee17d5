/*
 * Puts content into an overlay window with a tinted gradient, a closing cross at the top and a
 * group of buttons at the foot. All of it lies in one scroll view whose content grows to at least
 * the height of the window. Short content is therefore centred with the buttons at the bottom
 * edge, while long content pushes the buttons down and makes the page scroll.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ButtonGroup, type ButtonGroupProps } from '@/_shared/design-system/components/button/ButtonGroup';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { LinearGradientBox } from '@/_shared/design-system/components/layout/LinearGradientBox';
import { OverlayWindow } from '@/_shared/design-system/components/overlay/OverlayWindow';
import { useWindowInsets } from '@/_shared/design-system/components/overlay/windows';
import { translate } from '@/app/core/translate';

interface ModalPageProps {
  /** Read out when the page appears. */
  title: string;
  /**
   * Affects the upper colour of the gradient and nothing else; brand is the default.
   */
  modalType?: 'brand' | 'error';
  buttons: ButtonGroupProps;
  /**
   * Called by the cross and handed to the overlay window too. The page doesn't hide itself, so the
   * parent has to stop rendering it.
   */
  onClose: () => void;
  children: ReactNode;
}

/**
 * Names of colour tokens, not colours. They are looked up while rendering, so the gradient follows
 * the current design system.
 */
const tints = {
  brand: 'kuv_sem_color_indicator_tertiary',
  error: 'kuv_sem_color_state_errorContainer',
} as const;

/** A page over everything else, with its content in the middle and its buttons at the foot. */
export function ModalPage({ title, modalType = 'brand', buttons, onClose, children }: ModalPageProps) {
  // Added to the padding inside the gradient, so the tint reaches the window's edges while the
  // content keeps clear of them: a top inset of 47 gives a padding of 55.
  const { top, bottom } = useWindowInsets();
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <OverlayWindow accessibilityLabel={title} onClose={onClose}>
      <DSScrollView contentContainerStyle={{ flexGrow: 1 }} alwaysBounceVertical={false}>
        <LinearGradientBox flexGrow={1} colors={[colors[tints[modalType]], colors.kuv_sem_color_surface_low]}>
          <Box flexGrow={1} width="100%" maxWidth={440} paddingTop={top + 8} paddingBottom={bottom + 16}>
            <Box alignSelf="flex-end" paddingHorizontal={8}>
              <IconButton
                iconMonochromeName="icon.common.close"
                accessibilityLabel={translate('CIAM.CLOSE')}
                onPress={onClose}
              />
            </Box>
            <Box flexGrow={1} justifyContent="center">
              {children}
            </Box>
            <Box paddingHorizontal={24}>
              <ButtonGroup {...buttons} />
            </Box>
          </Box>
        </LinearGradientBox>
      </DSScrollView>
    </OverlayWindow>
  );
}
