/*
 * Draws a page header with a way back on one side, a centred title, and room for one more element
 * on the other. It is taken out of the page's layout, so the page has to leave space for it. The
 * caller owns its movement through the style and decides what going back means.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { ButtonCircleIcon } from '@/_shared/kuv-ui/components/round-buttons/ButtonCircleIcon';
import { translate } from '@/app/core/translate';

interface TitleBackHeaderProps {
  title?: string;
  /** The arrow can't be pressed meanwhile. */
  isLoading?: boolean;
  /** May hold animated values. */
  style?: ComponentProps<typeof Animated.View>['style'];
  /** A cross in place of the arrow. */
  xClose?: boolean;
  /**
   * Only the cross uses this. The arrow has no ground of its own to colour.
   */
  isBgRed?: boolean;
  /**
   * For the arrow it falls back to the theme's text colour. The cross gets it as it is, even if
   * undefined.
   */
  iconColor?: string;
  /**
   * Called by the arrow and the cross alike, though isLoading holds back the arrow only.
   */
  onGoBack: () => void;
  /** Stands opposite the way back. */
  children?: ReactNode;
}

/** The room that a page leaves for the header, below the status bar. */
export const TITLE_BACK_HEADER_HEIGHT = 70;

/** A bar that lies above its page, so that it can slide away while the page is read. */
export function TitleBackHeader(props: TitleBackHeaderProps) {
  const { title, isLoading, style, xClose, isBgRed = true, iconColor, onGoBack, children } = props;
  const { kuv_sem_color_surface_low: backgroundColor, kuv_sem_color_onSurface_primary: ink } =
    useDesignSystem().semanticTkn.colors;
  // Added as padding above the bar, so an inset of 47 makes the header 47 + 70 = 117 high.
  const { top } = useSafeAreaInsets();
  // The caller's style comes last and can replace the background, but a paddingTop in it would
  // also replace the inset.
  return (
    <Animated.View style={[styles.header, { backgroundColor, paddingTop: top }, style]}>
      <View style={styles.bar}>
        <View style={styles.side}>
          {xClose ? (
            <ButtonCircleIcon
              iconName="x-close"
              noShadow
              isBgRed={isBgRed}
              color={iconColor}
              testID="Back"
              accessibilityLabel={translate('GLOBALS.GENERAL.BACK')}
              onPress={onGoBack}
            />
          ) : (
            <IconButton
              iconMonochromeName="icon.common.arrow-back"
              color={iconColor ?? ink}
              isDisabled={isLoading}
              accessibilityLabel={translate('DS.ACCESSIBILITY.BACK')}
              onPress={onGoBack}
            />
          )}
        </View>
        <Typography variant="heading_md" textAlign="center" numberOfLines={2} style={styles.title}>
          {title}
        </Typography>
        <View style={styles.side}>{children}</View>
      </View>
    </Animated.View>
  );
}

/**
 * Both sides have the same fixed width, so the title stays centred even when nothing stands
 * opposite the arrow. The bar stops growing at 640 while its background spans the page: at 1000 it
 * leaves 180 on each side.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, start: 0, end: 0, zIndex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: TITLE_BACK_HEADER_HEIGHT,
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    paddingHorizontal: 4,
  },
  side: { width: 48, alignItems: 'center' },
  title: { flex: 1 },
});
