/*
 * Lets the user try a colour and a brightness in a drawer. Both are parts of one value, so the
 * slider and the colour rows each replace their own part and keep the other. Nothing here converts
 * the value for the hood; colours and percentages are handed on as they are.
 */
import { StyleSheet, View } from 'react-native';
import { OptionDrawer, type DrawerProps } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Separator } from '@/_shared/design-system/components/items/Separator';
import { LinearGradientBox } from '@/_shared/design-system/components/layout/LinearGradientBox';
import { SliderHorizontal } from '@/_shared/design-system/components/sliders/SliderHorizontal';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { BrightnessHigh, BrightnessLow } from '@/generated/icons/kitchen';
import { BRIGHTNESS, hoodRgbColors, type ColouredLight } from '../model/colouredLight';

/**
 * The two ends of the gradient behind the selected row.
 */
const SELECTED = ['#248bb6', colors.veniceBlu];
/**
 * Two equal ends look like a plain surface, so selected and other rows can share the same gradient
 * box.
 */
const PLAIN = [colors.solidWhite, colors.solidWhite];

/**
 * One colour as a radio button. `title` is a translation key, and `color` is the undimmed colour,
 * whatever the brightness.
 */
function ColourRow(props: { title: string; color: string; isSelected: boolean; onPress: () => void }) {
  const { title, color, isSelected, onPress } = props;
  return (
    <CustomPressable accessibilityRole="radio" accessibilityState={{ checked: isSelected }} onPress={onPress}>
      <LinearGradientBox colors={isSelected ? SELECTED : PLAIN} orientation="horizontal" height={48}>
        <View style={styles.colour}>
          <View style={[styles.circle, { backgroundColor: color }]} />
          <Typography
            variant={isSelected ? 'body_md_bold' : 'body_md_regular'}
            color={isSelected ? colors.solidWhite : undefined}
          >
            {translate(title)}
          </Typography>
        </View>
      </LinearGradientBox>
    </CustomPressable>
  );
}

/**
 * `value` is required here, since the slider needs a brightness to start from.
 */
type Props = Omit<DrawerProps<ColouredLight>, 'title'> & { value: ColouredLight };

/**
 * Until something is tried, `tried` falls back to the given value. The options have no brightness
 * of their own, so spreading one over `tried` keeps it: from red at 40 percent, a tap on blue
 * gives blue at 40 percent. Rows are compared by colour alone, so moving the slider doesn't change
 * the selected row.
 */
export const HoodRGBController = (drawer: Props) => (
  <OptionDrawer
    {...drawer}
    title={translate('HO.DASHBOARD.RGB_TITLE').toUpperCase()}
    description={translate('HO.RGB_CONTROLLER.SUBTITLE')}
  >
    {(tried = drawer.value, onChange) => (
      <>
        <View style={styles.brightness}>
          <IconMonochrome name={BrightnessLow} />
          <View style={styles.slider}>
            <SliderHorizontal
              {...BRIGHTNESS}
              initialValues={[tried.brightness]}
              onChange={(brightness) => onChange({ ...tried, brightness })}
              accessibilityLabel={translate('HO.RGB_CONTROLLER.BRIGHTNESS')}
            />
          </View>
          <IconMonochrome name={BrightnessHigh} />
        </View>
        <Separator />
        <View role="radiogroup" style={styles.colours}>
          {hoodRgbColors.map((colour) => (
            <ColourRow
              key={colour.color}
              {...colour}
              isSelected={colour.color === tried.color}
              onPress={() => onChange({ ...tried, ...colour })}
            />
          ))}
        </View>
      </>
    )}
  </OptionDrawer>
);

/**
 * The hidden overflow clips the square rows to the rounded corners of the list. The circle's
 * border keeps the white option visible on a white row.
 */
const styles = StyleSheet.create({
  brightness: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  slider: { flex: 1 },
  colours: { borderRadius: 12, overflow: 'hidden', backgroundColor: colors.solidWhite },
  colour: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12 },
  circle: { width: 32, height: 32, borderRadius: 16, borderWidth: 1, borderColor: '#cfcfcf' },
});
