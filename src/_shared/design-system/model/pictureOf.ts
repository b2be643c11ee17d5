/** Makes a drawing one picture for screen readers. One that shows nothing is passed over. */
export const pictureOf = (accessibilityLabel: string) =>
  accessibilityLabel ? ({ accessible: true, accessibilityRole: 'image', accessibilityLabel } as const) : undefined;
