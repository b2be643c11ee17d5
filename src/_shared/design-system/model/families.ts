/** The registered names of the fonts. Each has a single weight, so never combine them with `fontWeight`. */
export const families = {
  icon: 'kuv',
  regular: 'Lato-Regular',
  regularItalic: 'Lato-Italic',
  bold: 'Lato-Bold',
  boldItalic: 'Lato-BoldItalic',
  bolder: 'Lato-Black',
  bolderItalic: 'Lato-BlackItalic',
} as const;
