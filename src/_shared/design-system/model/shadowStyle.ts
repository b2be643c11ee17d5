interface Shadow {
  color: string;
  /** The vertical offset. */
  y: number;
  opacity: number;
  radius: number;
  elevation: number;
}

/** In browsers a shadow only works if one style object contains all of its properties. */
export const shadowStyle = ({ color, y, opacity, radius, elevation }: Shadow) => ({
  shadowColor: color,
  shadowOffset: { width: 0, height: y },
  shadowOpacity: opacity,
  shadowRadius: radius,
  elevation,
});
