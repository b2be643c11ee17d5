/*
 * Turns icon data into a memoised component with a root element and up to two paths per layer. On
 * the root, later spreads win: the computed size, then the caller's remaining props, then `fixed`.
 */
import { Fragment, memo, type ComponentType } from 'react';
import { Path, Svg } from './Svg';
import type { IconData, IconProps, Layer, SvgProps } from './model/IconData';
import { colorOf } from './model/colorOf';
import { plainIcon } from './model/plainIcon';

const drawLayer = (props: IconProps) =>
  function Layer(layer: Layer, index: number) {
    // `rest` carries the dash array and line cap; it is spread last, so that its cap replaces the
    // round one.
    const { area, lines, lineWidth = 1.5, paint, linePaint = paint, grows, opacity, transform = '', ...rest } = layer;
    // Scale 2 with 'translate(1 1)' gives 'scale(2)translate(1 1)', which enlarges the offset too.
    // A scale of 0 counts as not given.
    const placing = {
      opacity: opacity === 'asGiven' ? props.opacity : opacity,
      transform: grows && props.scale ? `scale(${props.scale})${transform}` : transform || undefined,
    };
    return (
      <Fragment key={index}>
        {area && <Path d={area} fill={colorOf(paint, props)} {...placing} />}
        {lines && (
          <Path
            d={lines}
            fill="none"
            stroke={colorOf(linePaint, props)}
            strokeWidth={lineWidth}
            strokeLinecap="round"
            strokeLinejoin="round"
            {...placing}
            {...rest}
          />
        )}
      </Fragment>
    );
  };

function sizeOf({ width, height, sizing }: IconData, props: IconProps) {
  const side = sizing === 'size' ? props.size : props.width;
  // A missing, empty or zero side keeps the icon's own size.
  if (!sizing || !side) return { width, height };
  // Width '20' gives height 21; without `Number` the text would become '201'.
  return { width: side, height: sizing === 'onePointHigher' ? Number(side) + 1 : side };
}

const ofTheIcon = new Set(
  'size color fill fillColor scale disabled reversed colored editMode showDot dot hideCircle'.split(' '),
);

/** The props for the root element. Undefined ones are removed, so that they don't overwrite defaults. */
const rootProps = ({ takes }: IconData, props: IconProps): SvgProps =>
  Object.fromEntries(
    Object.entries(props).filter(
      ([name, value]) => value != null && !ofTheIcon.has(name) && (!takes || takes.includes(name as 'width')),
    ),
  );

/** Creates a component from a row of an icon table and its outlines. */
export function createIcon(own: IconData, Root: ComponentType<SvgProps> = Svg) {
  return memo(function Icon({ isPlain, ...props }: IconProps) {
    const icon = isPlain ? plainIcon(own) : own;
    return (
      <Root viewBox={icon.viewBox} {...sizeOf(icon, props)} {...rootProps(icon, props)} {...(icon.fixed as SvgProps)}>
        {icon.layers.map(drawLayer(props))}
      </Root>
    );
  });
}
