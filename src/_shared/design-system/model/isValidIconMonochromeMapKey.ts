import { monochromeIcons, type IconMonochromeName } from '@/media/icons/model/monochromeIcons';

/** Whether there is an icon of this name. Check names that come from the cloud: an unknown one can't be rendered. */
export const isValidIconMonochromeMapKey = (name: string): name is IconMonochromeName =>
  Object.hasOwn(monochromeIcons, name);
