export interface SpinnerProps {
  size?: number;
  color: string;
}

/** A ring of which a quarter is drawn in full and the rest as a faint track. */
export const spinnerStyle = (size: number, color: string) => ({
  width: size,
  height: size,
  borderWidth: Math.max(2, size / 10),
  borderRadius: size,
  borderColor: `${color}33`,
  borderTopColor: color,
});
