/*
 * Fills a page with a translated error title, a large picture, two texts and a button. All texts
 * are fixed, and the caller decides only what the button does. The picture takes the height that
 * is left over, which keeps the title at the top and the rest at the foot.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, sizes } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import { GenericErrorIcon } from '@/generated/icons/signs';
import { SafeAreaPage } from '../SafeAreaPage';
import { ButtonTextPrimary } from '../text-buttons/ButtonTextPrimary';
import { TypedText } from '../visuals/TypedText';

/** A page that says that it can't be shown, with one way on. */
export function GenericError({ onButtonPress }: { onButtonPress: () => void }) {
  // The picture is a square of 60% of the window's width, so 240 in a window 400 wide, and follows
  // changes of the window.
  const side = useWindowDimensions().width * 0.6;
  return (
    <SafeAreaPage style={styles.page}>
      <TypedText accessibilityRole="header" style={styles.title}>
        {translate('GLOBALS.ERROR_SCREEN.TITLE')}
      </TypedText>
      <View style={styles.picture}>
        <GenericErrorIcon width={side} height={side} />
      </View>
      <TypedText style={styles.subtitle}>{translate('GLOBALS.ERROR_SCREEN.SUBTITLE')}</TypedText>
      <TypedText style={styles.description}>{translate('GLOBALS.ERROR_SCREEN.DESCRIPTION')}</TypedText>
      <ButtonTextPrimary onPress={onButtonPress}>{translate('GLOBALS.ERROR_SCREEN.BACK_HOME')}</ButtonTextPrimary>
    </SafeAreaPage>
  );
}

/**
 * Spread first into each text style, so that a style can override parts of it, as `description`
 * does with the regular font.
 */
const text = { color: colors.tundora, fontFamily: families.bold } as const;

/**
 * `flexGrow` on the picture shares out the free height. The title's top margin is a percentage,
 * which is measured against the width of its parent and not its height.
 */
const styles = StyleSheet.create({
  page: { justifyContent: 'flex-end', padding: 16 },
  title: { ...text, marginTop: '10%', fontSize: sizes.extraHuge, textAlign: 'center' },
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  subtitle: { ...text, marginBottom: 36, fontSize: sizes.medium, textAlign: 'center' },
  description: {
    ...text,
    marginBottom: 60,
    fontFamily: families.regular,
    fontSize: sizes.littleMedium,
    textAlign: 'center',
  },
});
