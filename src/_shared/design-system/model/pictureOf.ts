/** Makes a drawing one image for screen readers. Without a label they skip it. */
export const pictureOf = (accessibilityLabel: string) =>
  accessibilityLabel ? ({ accessible: true, accessibilityRole: 'image', accessibilityLabel } as const) : undefined;
