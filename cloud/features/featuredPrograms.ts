/*
 * Answers the request for featured programs with a single fixed page, whose steps pair program
 * names with packaged pictures.
 */
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { configEndpoints } from '@/services/model/configEndpoints';
import { serve } from '../api/Client';
import type { Feature } from '../Feature';

/** One page for all models: the app shows those programs that its appliance has. */
const pictureOfProgram = {
  'PROGRAMS.WM_WD.PERFECT_COTTON_59': 'featured-quick',
  'PROGRAMS.WM_WD.IOT_WASH_GYM_FIT': 'featured-sport',
  'PROGRAMS.WM_WD.WOOL_HAND_WASH': 'featured-wool',
  'PROGRAMS.WM_WD.IOT_WASH_SHIRTS': 'featured-shirts',
  'PROGRAMS.DW.ECO': 'featured-eco',
  'PROGRAMS.DW.GLASS': 'featured-glass',
  'PROGRAMS.DW.NIGHT': 'featured-night',
};

/**
 * Built once on loading and shared by all requests. The steps follow the order in which the
 * programs are written above, so moving a line there moves it in the carousel.
 */
const page = {
  isActive: true,
  title: 'Worth a try',
  styleInApp: 'carousel',
  steps: Object.entries(pictureOfProgram).map(([programName, picture]) => ({
    programName,
    imagePath: packagedAddress(picture),
  })),
};

export const feature: Feature = () => ({
  clients: [serve('endpoint', configEndpoints, { getProgramsInEvidence: () => ({ data: [page] }) })],
});
