/*
 * Draws a scrolling page with a round picture on a gradient and, below it, a text panel that
 * overlaps the gradient's lower edge. The close button and the footer lie outside the scroll view,
 * so they stay in place while the content moves. The footer's measured height returns as bottom
 * padding of the content, so that the last lines can be scrolled clear of it.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import { CloseButton } from '@/_shared/design-system/components/button/CloseButton';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { LinearGradientBox } from '@/_shared/design-system/components/layout/LinearGradientBox';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { FooterMode, TemplateFooter } from './TemplateFooter';

interface TemplateHeaderGradientProps {
  assetImageUri?: string;
  /**
   * Chooses 360 instead of 180 for the picture. That is taller than the header of 280, so the
   * hidden overflow cuts off 40 at the top and at the bottom.
   */
  bigImageSize?: boolean;
  primaryGradientColor: string;
  closeOnPress: () => void;
  title: string;
  subtitle?: string;
  footer?: ReactNode;
  /** Below the text. */
  children?: ReactNode;
}

export const TEMPLATE_HEADER_HEIGHT = 280;
/**
 * Serves as both the negative margin and the corner radius, so the gradient shows behind the
 * panel's rounded corners.
 */
const OVERLAP = 15;
const PAGE = 'kuv_sem_color_surface_low';

/** The layout of an announcement: a picture on a coloured gradient, and a short text. */
export function TemplateHeaderGradient(props: TemplateHeaderGradientProps) {
  const { assetImageUri, bigImageSize, primaryGradientColor, closeOnPress, title, subtitle, footer, children } = props;
  // The insets only ever add room: a top inset of 59 puts the close button at 59 and one of 20
  // leaves it at 40, while a bottom inset of 34 gives the footer a padding of 50.
  const { top, bottom } = useSafeAreaInsets();
  // Stays 0 until the footer's first layout, and for a page without a footer.
  const [footerHeight, setFooterHeight] = useState(0);
  const size = bigImageSize ? 360 : 180;
  return (
    <Box flex={1} backgroundColorKey={PAGE}>
      <DSScrollView contentContainerStyle={{ paddingBottom: footerHeight }}>
        <Box height={TEMPLATE_HEADER_HEIGHT} alignItems="center" justifyContent="center" overflow="hidden">
          <Box style={StyleSheet.absoluteFill}>
            <LinearGradientBox
              colors={[primaryGradientColor, colors.bluLight]}
              orientation="vertical"
              height={TEMPLATE_HEADER_HEIGHT}
            />
          </Box>
          <Picture
            source={contentPicture('recipe', assetImageUri)}
            width={size}
            height={size}
            flexShrink={0}
            borderRadius={size / 2}
          />
        </Box>
        <Box
          marginTop={-OVERLAP}
          gap={12}
          padding={24}
          borderTopLeftRadius={OVERLAP}
          borderTopRightRadius={OVERLAP}
          backgroundColorKey={PAGE}
        >
          <Typography variant="title_md" textAlign="center" headingLevel={1}>
            {title}
          </Typography>
          <Typography variant="body_md_regular" textAlign="center">
            {subtitle}
          </Typography>
          {children}
        </Box>
      </DSScrollView>
      <Box position="absolute" top={Math.max(40, top)} left={20} borderRadius={24} backgroundColor={colors.solidWhite}>
        <CloseButton onPress={closeOnPress} />
      </Box>
      {!!footer && (
        <TemplateFooter
          footerMode={FooterMode.STICKY}
          onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
        >
          <Box width="100%" maxWidth={608} alignSelf="center" paddingBottom={16 + bottom}>
            {footer}
          </Box>
        </TemplateFooter>
      )}
    </Box>
  );
}
