/*
 * Draws a tile from stacked parts: a pressable that fills it, and above that the icon, the title
 * and an optional value. The parts above let presses through to the pressable, except for the icon
 * when it has its own `onIconPress`. The value comes from the caller or is looked up in
 * `mainCommands` by the parameter that belongs to the option. Selection is held by the caller and
 * only changes colours and the checked state here.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, sizes } from '@/_shared/design-system/model/legacyTheme';
import { IconSvgChar } from '../visuals/IconSvgChar';
import { TypedText } from '../visuals/TypedText';
import type { CardWithLabelProps } from './CardWithLabelProps';
import { parameterOfOption } from './model/parameterOfOption';
import { TileIcon } from './TileIcon';

/** A square tile with an icon and a title, of which one or several can be selected. */
export function CardWithLabel(props: CardWithLabelProps) {
  const { title, titleStyle, iconTitle, valueStyle, selected = false, disabled = false, onPress, onIconPress } = props;
  // The title doubles as the option's key, so a tile whose title isn't that key needs
  // `editOption`.
  const { mainCommands, editOption = title, activeApplianceType, onDisabledPress, cardWidth } = props;
  const { gradientColors, selectedGradientColors, accessibilityLabel = title, testID } = props;
  const parameter = parameterOfOption(editOption, activeApplianceType);
  // The lookup runs only if the caller's `value` is undefined; an empty string counts as given and
  // hides the value line.
  const { value = parameter && mainCommands?.[parameter] } = props;
  // A disabled tile keeps its dark text even when selected, as it doesn't get the coloured ground
  // either.
  const isWhite = selected && !disabled;
  const color = isWhite ? colors.solidWhite : colors.mineShaft;
  // The height isn't fixed, so that a tile grows with the font size.
  const { height, ...box }: ViewStyle = StyleSheet.flatten(props.style) ?? {};
  // Tiles have no gradient: the last colour is used.
  const backgroundColor = selected ? (selectedGradientColors?.at(-1) ?? colors.veniceBlu) : gradientColors?.at(-1);
  // Comes last in the tile's styles, so it beats a background from `style`. It is false for a
  // disabled tile or without a colour, and the styles before it then decide.
  const ground = !disabled && !!backgroundColor && { backgroundColor };
  // A disabled tile can still be pressed if there is an `onDisabledPress`, which is then called
  // instead of `onPress`.
  return (
    <View style={[{ width: cardWidth }, props.containerStyle]}>
      <View style={[styles.tile, { minHeight: height }, disabled && styles.disabled, box, ground]}>
        {/* Behind the content instead of around it, so that the icon can be a separate button. */}
        <CustomPressable
          accessibilityRole="checkbox"
          accessibilityLabel={accessibilityLabel}
          accessibilityState={{ checked: selected }}
          testID={testID}
          isDisabled={disabled && !onDisabledPress}
          onPress={() => (disabled ? onDisabledPress : onPress)?.()}
          style={styles.touchable}
          pressableStyle={styles.pressed}
        />
        {onIconPress ? (
          <CustomPressable accessibilityLabel={accessibilityLabel} onPress={onIconPress}>
            <TileIcon {...props} />
          </CustomPressable>
        ) : (
          <View style={styles.seen}>
            <TileIcon {...props} />
          </View>
        )}
        <View style={[styles.seen, styles.titleRow]}>
          {iconTitle && <IconSvgChar iconName={iconTitle} style={[styles.titleIcon, { color }]} />}
          <TypedText type="UPPERCASE_DESCRIPTION_BOLD" color={color} customStyle={[styles.title, titleStyle]}>
            {title}
          </TypedText>
        </View>
        {value !== undefined && value !== '' && (
          <TypedText type="SUBTITLE" customStyle={[styles.seen, styles.value, isWhite && { color }, valueStyle]}>
            {value}
          </TypedText>
        )}
      </View>
    </View>
  );
}

/**
 * `seen` is what lets presses on icon, title and value reach the pressable behind them; without it
 * these parts would cover it.
 */
const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    width: '100%',
    paddingTop: 16,
    paddingBottom: 6,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: colors.solidWhite,
  },
  disabled: { backgroundColor: colors.wildSand },
  touchable: { ...StyleSheet.absoluteFill, borderRadius: 10 },
  pressed: { borderRadius: 10, backgroundColor: colors.lightGrayAlpha2 },
  seen: { pointerEvents: 'none' },
  titleRow: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  titleIcon: { marginEnd: 5, fontSize: 35 },
  title: { flexShrink: 1, textAlign: 'center', fontSize: sizes.smallish, fontFamily: families.bold },
  value: { lineHeight: 24, color: colors.solidBlack },
});
