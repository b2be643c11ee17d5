interface Shadow {
  color: string;
  /** How far it falls down. */
  y: number;
  opacity: number;
  radius: number;
  elevation: number;
}

/** A browser draws a shadow only when one style object holds all of it. */
export const shadowStyle = ({ color, y, opacity, radius, elevation }: Shadow) => ({
  shadowColor: color,
  shadowOffset: { width: 0, height: y },
  shadowOpacity: opacity,
  shadowRadius: radius,
  elevation,
});
