/** The fonts by the names under which they are registered. Each holds one weight: never set fontWeight beside them. */
export const families = {
  icon: 'kuv',
  regular: 'Lato-Regular',
  regularItalic: 'Lato-Italic',
  bold: 'Lato-Bold',
  boldItalic: 'Lato-BoldItalic',
  bolder: 'Lato-Black',
  bolderItalic: 'Lato-BlackItalic',
} as const;
