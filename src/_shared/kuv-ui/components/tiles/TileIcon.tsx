import { StyleSheet, View } from 'react-native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { TileIconProps } from './CardWithLabelProps';

/** Loaded lazily: the kit has many icons, and few tiles use one. */
const KitIcon = lazyPart('KitIcon', async () => (await import('@/media/icons/KitIcon')).KitIcon);

/** The glyph or the drawings of a tile, in the colour of its state. */
export function TileIcon(props: TileIconProps) {
  const { selected, disabled, iconName, newIconName, SvgElement, SvgElementList, svgSize = 55, svgStyle } = props;
  const drawings = SvgElementList ?? (SvgElement ? [SvgElement] : []);
  const usual = disabled ? colors.doveGrey : selected ? colors.solidWhite : colors.easternBlu;
  const color = (disabled ? props.svgColorDisabled : props.svgColor) ?? usual;
  if (drawings.length > 0) {
    return (
      <View style={styles.drawings}>
        {drawings.map((Drawing, index) => (
          <Drawing
            // oxlint-disable-next-line react/no-array-index-key -- the same drawing may stand there twice
            key={index}
            width={svgSize}
            height={svgSize}
            color={color}
            fill={color}
            style={svgStyle}
            {...props.SvgOtherProps}
          />
        ))}
      </View>
    );
  }
  if (newIconName) {
    const kitColor = disabled ? 'grey-100' : selected ? 'white-100' : 'blue-400';
    return <KitIcon name={newIconName} width={40} height={40} color={kitColor} />;
  }
  const style = [styles.glyph, { color: usual }, props.iconStyle, selected && props.iconStyleSelected];
  // Vector icons keep their own colours, except on a selected tile, where they are white.
  return <IconSvgChar iconName={iconName} color={selected && !disabled ? usual : undefined} style={style} />;
}

const styles = StyleSheet.create({ drawings: { flexDirection: 'row' }, glyph: { fontSize: 55, zIndex: 3 } });
