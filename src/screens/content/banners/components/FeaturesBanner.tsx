/*
 * Draws a banner with an optional picture, a title and a close button. A press on the picture or
 * title goes to `onPress`, while the close button tells the caller and hides the banner by local
 * state. That state is lost on unmounting, so a banner mounted again is visible again unless the
 * caller leaves it out.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { usePushesPage } from '@/_shared/design-system/components/taps/usePushesPage';
import { theme, type KitColor } from '@/_shared/design-system/model/kitTheme';
import { KitTypography } from '@/_shared/kuv-ui/components/kit/KitTypography';
import { translate } from '@/app/core/translate';
import { IconCommonClose } from '@/generated/icons/kit';
import { contentPicture } from '@/media/pictures/model/contentPicture';

interface FeaturesBannerProps {
  title: string;
  image?: string;
  /**
   * Can't be combined with `backgroundColorFromExternalResource`; a render with both throws.
   */
  bgColor?: KitColor;
  backgroundColorFromExternalResource?: string;
  resetMargin?: boolean;
  onPress: () => void;
  /** Called when the banner is closed. To keep it from reappearing, the caller has to store that. */
  onClose?: () => void;
}

export function FeaturesBanner(props: FeaturesBannerProps) {
  // An empty `ownColor` counts as none, and the background then falls back to `bgColor` or,
  // without that, to 'blue-200'.
  const { title, image, bgColor, backgroundColorFromExternalResource: ownColor, resetMargin, onPress, onClose } = props;
  const [isClosed, setIsClosed] = useState(false);
  // Stays above the early return, since React needs the same hooks in the same order on each
  // render. Once the banner is closed the hook is given undefined in place of the title.
  usePushesPage(isClosed ? undefined : title);
  if (bgColor && ownColor)
    throw new Error(
      '[FeaturesBanner | Error]: bgColor and backgroundColorFromExternalResource cannot be used together',
    );
  if (isClosed) return null;

  // `onClose` is optional; the banner hides itself with or without it.
  function close() {
    onClose?.();
    setIsClosed(true);
  }
  return (
    <View style={[styles.frame, !resetMargin && styles.margin]} testID="features-banner">
      <View style={[styles.row, { backgroundColor: ownColor || theme.colors[bgColor ?? 'blue-200'] }]}>
        <View style={styles.fill}>
          <CustomPressable onPress={onPress} style={styles.subject}>
            {!!image && (
              <Picture
                source={contentPicture('hint', image)}
                resizeMode="contain"
                width={64}
                height={48}
                borderRadius={8}
                backgroundColorKey={undefined}
              />
            )}
            <KitTypography size="14px" lineHeight="20px" weight="bold" colorScheme="black-100" style={styles.fill}>
              {title}
            </KitTypography>
          </CustomPressable>
        </View>
        <IconButton
          iconMonochromeName={IconCommonClose}
          color={theme.colors['black-100']}
          accessibilityLabel={translate('DS.ACCESSIBILITY.CLOSE')}
          onPress={close}
        />
      </View>
    </View>
  );
}

FeaturesBanner.displayName = 'FeaturesBanner';

/**
 * With a picture the pressable part is 48 + 2 × 8 = 64 high. A one-line title alone would need 20
 * + 2 × 8 = 36, so `minHeight` raises it to 56.
 */
const styles = StyleSheet.create({
  frame: { width: '100%', maxWidth: 640, alignSelf: 'center' },
  margin: { paddingHorizontal: 16, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', paddingEnd: 4, borderRadius: 12 },
  subject: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 8, minHeight: 56 },
  fill: { flex: 1 },
});
