/*
 * Draws a closable page from the renderData of its route: a header, scrolling content and, if
 * there is a button text, a button below the content that stays in place. Closing goes back in the
 * navigation, while the button runs only the action it was given.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { NavigationService } from '@/app/core/NavigationService';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { DefaultHeader } from '../headers/DefaultHeader';
import { ButtonTextPrimary } from '../text-buttons/ButtonTextPrimary';

/** A page whose content comes as route parameters, such as instructions before a program starts. */
export function FullScreenPopUpScreen() {
  // There is no fallback, so whoever opens this route has to pass renderData.
  const { renderData: data } = useKuvRoute<'FullScreenPopUp'>().params;
  // Added to the button's 16 of padding: an inset of 34 gives 50.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <DefaultHeader
        withXClose
        title={data.headerTitle}
        isLeftIconBgRed={data.isLeftIconBgRed}
        leftAction={NavigationService.goBack}
      />
      <DSScrollView style={styles.page} contentContainerStyle={styles.content}>
        {data.content}
      </DSScrollView>
      {!!data.buttonText && (
        <View style={[styles.content, { paddingBottom: 16 + bottom }]}>
          <ButtonTextPrimary onPress={data.onPress}>{data.buttonText}</ButtonTextPrimary>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pampas },
  content: { padding: 16 },
});
