/*
 * Explains a refused permission with texts and a picture taken from the route's params, so the
 * same page serves more than the camera. Where the system settings can be opened, a button
 * dispatches `openSettings` to the store; elsewhere a fixed hint takes the button's place.
 */
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, sizes } from '@/_shared/design-system/model/legacyTheme';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { systemSettings } from '@/platform/settings/systemSettings';
import { utilsSlice } from '@/services/state/utilsSlice';
import { SafeAreaPage } from '../SafeAreaPage';
import { ButtonTextPrimary } from '../text-buttons/ButtonTextPrimary';
import { TypedText } from '../visuals/TypedText';

interface CameraPermissionDeniedPageProps {
  /**
   * Adds 120 of space at the top, to keep the content clear of a header; the page draws no header
   * itself.
   */
  headerVisible?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Says what can't be done without a permission, and leads to the settings. */
export function CameraPermissionDeniedPage({ headerVisible = true, containerStyle }: CameraPermissionDeniedPageProps) {
  const dispatch = useAppDispatch();
  // Each of these may be absent, and its part is then left out. The `!!` in the markup matters: an
  // empty string would otherwise be rendered as bare text inside a `View`, which React Native
  // doesn't allow.
  const { headerTitle, description, imageSource, textButton } = useKuvRoute<'PermissionDeniedScreen'>().params;
  // Judged by whether settings can be opened, not by the platform's name. `textButton` governs
  // both outcomes: without it, neither the button nor the browser hint appears.
  const isInBrowser = !systemSettings.canOpen;
  return (
    <SafeAreaPage wrapperStyle={[styles.page, containerStyle]}>
      <View style={[styles.column, headerVisible && styles.belowHeader]}>
        {!!headerTitle && <TypedText style={styles.title}>{headerTitle}</TypedText>}
        {!!imageSource && <Image source={{ uri: imageSource }} resizeMode="contain" style={styles.picture} />}
        {!!description && <TypedText style={styles.description}>{description}</TypedText>}
        {!!textButton && isInBrowser && (
          <TypedText style={styles.description}>{translate('PERMISSIONS.REFUSED.IN_BROWSER')}</TypedText>
        )}
        {!!textButton && !isInBrowser && (
          <ButtonTextPrimary onPress={() => dispatch(utilsSlice.actions.openSettings())}>
            {textButton}
          </ButtonTextPrimary>
        )}
      </View>
    </SafeAreaPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.alabaster },
  column: { alignItems: 'center', paddingHorizontal: 16 },
  belowHeader: { paddingTop: 120 },
  title: { fontFamily: families.bold, fontSize: sizes.littleMedium, color: colors.mineShaft, textAlign: 'center' },
  picture: { width: 96, height: 96, marginVertical: 16 },
  description: {
    marginBottom: 44,
    fontFamily: families.regular,
    fontSize: sizes.smallish,
    color: colors.mineShaft,
    textAlign: 'center',
  },
});
