import { packagedAddress } from '@/media/pictures/model/contentPicture';

const pictureOfProgram = {
  'PROGRAMS.WM_WD.PERFECT_COTTON_59': 'featured-quick',
  'PROGRAMS.WM_WD.IOT_WASH_GYM_FIT': 'featured-sport',
  'PROGRAMS.WM_WD.WOOL_HAND_WASH': 'featured-wool',
  'PROGRAMS.WM_WD.IOT_WASH_SHIRTS': 'featured-shirts',
  'PROGRAMS.DW.ECO': 'featured-eco',
  'PROGRAMS.DW.GLASS': 'featured-glass',
  'PROGRAMS.DW.NIGHT': 'featured-night',
};

/** One page for all models: the app shows those programs that its appliance has. */
export const featuredPrograms = {
  isActive: true,
  title: 'Worth a try',
  styleInApp: 'carousel',
  steps: Object.entries(pictureOfProgram).map(([programName, picture]) => ({
    programName,
    imagePath: packagedAddress(picture),
  })),
};
