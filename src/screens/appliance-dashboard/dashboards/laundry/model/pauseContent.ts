import { translate } from '@/app/core/translate';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { WashingSeries as Series } from '@/appliances/model/laundrySeries';
import type { Assets } from '@/services/configuration/model/Configuration';

/** The picture that is bundled with the app. */
export const PAUSE_PICTURE = 'laundry-pause';

/**
 * How to pause depends on the control panel: the series, their text key, and their picture in the cloud's list of
 * assets.
 */
const panels: readonly [series: readonly string[], text: string, image: string][] = [
  [[Series.vokra142Pro], 'VOKRA142_PAUSE_TEXT', 'MODAL/VOKRA142/PAUSE'],
  [[Series.fennolux, Series.lindraPro], 'LINDRAPRO_PAUSE_TEXT', 'MODAL/LINDRAPRO/PAUSE'],
  [[Series.vokra317, Series.vokra317Pro, Series.sarnoPro], 'VOKRA317_PAUSE_TEXT', 'MODAL/VOKRA317/PAUSE'],
  [[Series.vokra529], 'VOKRA529_PAUSE_TEXT', 'MODAL/VOKRA529/PAUSE'],
  [[Series.wash4k7, Series.wash4k1], 'WH_4K1', 'MODAL/WM_4K1/PAUSE'],
  [[Series.zeth], 'ZETH_PAUSE_TEXT', 'MODAL/ZETH/PAUSE'],
  [[Series.kormel, Series.kormelPro], 'KORMEL_PAUSE_TEXT', 'WASHDRY/DASHBOARD/CONNECTIVITY/01'],
  [[Series.plovendar], 'PLOVENDAR_PAUSE_TEXT', 'MODAL/PLOVENDAR_DASHBOARD/PAUSE_PLAY'],
];

export function getPauseContent(series = '') {
  const [, text, place] = panels.find(([names]) => names.includes(series)) ?? [];
  const image = place?.replaceAll('/', '.') ?? PAUSE_PICTURE;
  return { text: text ? translate(`WASHING_CMD&CTRL.MODAL_PAUSE.${text}`) : '', image, resizeMode: 'contain' } as const;
}

/** The instructions for series whose door has to be unlocked by hand. */
export const unlockTheDoorContent = (
  assets: Assets | undefined,
): Readonly<Record<string, readonly { text: string; image?: string }[] | undefined>> => ({
  [Series.vokra529]: [
    {
      text: 'WASHING_CMD&CTRL.UNLOCK_THE_DOOR.VOKRA529_STEP_1',
      image: getAssetByKey('WM.VOKRA529.UNLOCK_DOOR', assets)?.assetPath,
    },
    { text: 'WASHING_CMD&CTRL.UNLOCK_THE_DOOR.VOKRA529_STEP_2' },
  ],
});
