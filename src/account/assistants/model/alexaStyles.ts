/** Alexa's own colours, for the page on which its link is confirmed. */
export const alexaPalette = { alexaBlue: '#05a0d1', squidInk: '#232f3e', error: '#CF3D3D', white: '#fff' } as const;

const button = {
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 14,
  borderWidth: 1,
  borderColor: 'transparent',
} as const;

export const alexaButtons = {
  primaryButton: { ...button, backgroundColor: alexaPalette.alexaBlue },
  dangerButton: { ...button, backgroundColor: alexaPalette.error },
  dangerGhostButton: { ...button, borderColor: alexaPalette.error },
} as const;
