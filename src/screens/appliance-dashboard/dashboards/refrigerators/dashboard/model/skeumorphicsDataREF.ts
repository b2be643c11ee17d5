/*
 * Finds the cloud's pictures for a refrigerator and picks the one that fits the current scene.
 * Each layout is a list of asset keys, fixed when the module loads; the keys become paths only
 * when the assets are passed in. The appliance's series version or series selects the layout, and
 * pictureOf then chooses by state, zone and direction. A missing picture leads to undefined, not
 * to an error.
 */
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import type { Appliance } from '@/appliances/model/Appliance';
import { RefrigeratorSeriesVersion as version, REFSeries } from '@/appliances/model/series';
import type { ApplianceState } from '@/media/appliances/model/Drawing';
import type { Assets } from '@/services/configuration/model/Configuration';
import type { TemperatureDirection } from '../../model/TemperatureDirection';

type Path = string | undefined;

/** The cloud's pictures for a series of refrigerators, by their content. */
export interface SkeuLayout {
  offline: Path;
  error: Path;
  default: Path;
  /**
   * Present for animated layouts even if the uri is undefined; RefrigeratorHeader relies on its
   * presence to decide whether to show a direction.
   */
  tempIncreasing?: { uri: Path };
  tempDecreasing?: { uri: Path };
  /** Pictures with that zone highlighted. */
  zones: Record<string, Path>;
}

/**
 * The same shape as the layout, but with asset keys in place of paths.
 */
interface Keys extends Record<'offline' | 'error' | 'default', string> {
  zones: Record<string, string>;
  isAnimated?: boolean;
}

const assetKey = (...path: string[]) => path.join('.');

const ANIMATIONS = assetKey('ANIMAT', 'REFRIGERATOR', 'TIRROVANEUPRIGHT');

/**
 * Works in two steps, so a layout can be declared once and applied to whatever assets are loaded,
 * or to none.
 */
export const layoutOf =
  (keys: Keys) =>
  (assets?: Assets): SkeuLayout => {
    const path = (key: string) => getAssetByKey(key, assets)?.assetPath;
    return {
      offline: path(keys.offline),
      error: path(keys.error),
      default: path(keys.default),
      ...(keys.isAnimated && {
        tempIncreasing: { uri: path(`${ANIMATIONS}.TEMPINCREASE`) },
        tempDecreasing: { uri: path(`${ANIMATIONS}.TEMPDECREASE`) },
      }),
      zones: Object.fromEntries(Object.entries(keys.zones).map(([zone, key]) => [zone, path(key)])),
    };
  };

const REF = assetKey('DASHBOARD_HEADER', 'REF');
const VELMORA3D = `${REF}.VELMORA3D`;
const TRESK2D = `${REF}.TRESK2D`;
const MALVIOB = `${REF}.MALVIOB`;
const PANTROVO = assetKey('DASHBOARD_HEADER', 'MULTIDOOR_PANTROVO2');
const UPRIGHT = `${REF}.TIRROVANE.UPRIGHT.FRIDGE`;
/**
 * A picture's key by itself and also the prefix of another one, with UPPER added.
 */
export const MONODOOR = assetKey('FRE', 'SKEUMORPHIC', 'MONODOOR_FRE2');

const doors = (line: string) => ({ fridge: `${line}.FRIDGE`, freezer: `${line}.FREEZER` });
/**
 * Both rooms share one picture, so it doesn't tell which of them is selected.
 */
const rooms = (key: string) => ({ vtRoom1: key, vtRoom2: key });
/**
 * Uses one picture for all three states and is the only kind of layout with animations.
 */
const upright = (zones: Keys['zones']) =>
  layoutOf({ offline: UPRIGHT, error: UPRIGHT, default: UPRIGHT, zones, isAnimated: true });

export const tresk3dSkeu = layoutOf({
  offline: `${VELMORA3D}.FRIDGE`,
  error: `${VELMORA3D}.ERROR`,
  default: `${VELMORA3D}.FRIDGE`,
  zones: { ...doors(VELMORA3D), ...rooms(`${VELMORA3D}.TAR_NIX_1`) },
});
export const tresk2dSkeu = layoutOf({
  offline: `${TRESK2D}.OFFLINE`,
  error: `${TRESK2D}.ERROR`,
  default: `${TRESK2D}.FRIDGE`,
  zones: { ...doors(TRESK2D), ...rooms(`${REF}.VELMORA.TAR_NIX`) },
});
export const treskMalvioB = layoutOf({
  offline: `${MALVIOB}.OFFLINE`,
  error: `${MALVIOB}.ERROR`,
  default: `${MALVIOB}.DEFAULT`,
  zones: doors(MALVIOB),
});
/**
 * Has no entries for the rooms by their own names. A room finds its picture through its attribute
 * "tarNix", or gets the default.
 */
export const pantrovoV2Skeu = layoutOf({
  offline: `${PANTROVO}.DEFAULT`,
  error: `${PANTROVO}.ERROR`,
  default: `${PANTROVO}.DEFAULT`,
  zones: { ...doors(PANTROVO), tarNix: `${PANTROVO}.TAR_NIX` },
});
export const pelvaMonodoorSkeu = upright({ fridge: UPRIGHT });
export const pelvaMonodoorPremiumSkeu = upright({ fridge: `${MONODOOR}.UPPER`, freezer: MONODOOR });
export const treskRefUprightSkeu = upright({ fridge: `${MONODOOR}.UPPER`, chiller: MONODOOR });

/**
 * Versions and series are keys of the same map, so a value must not occur in both with different
 * layouts.
 */
const layouts = new Map<string | undefined, typeof tresk3dSkeu>([
  [version.velmora3d3, tresk3dSkeu],
  [version.zizarezedud100, treskMalvioB],
  [version.multidoorBrik90kivra9, pantrovoV2Skeu],
  [version.monodoorRefrigeratorPremium, pelvaMonodoorPremiumSkeu],
  [version.sd60Kivra1, treskRefUprightSkeu],
  [REFSeries.VELMORA, tresk2dSkeu],
  [REFSeries.TIRROVANE, pelvaMonodoorSkeu],
]);

/** Undefined if the cloud has no pictures for the series. */
export const skeumorphicsDataREF = (
  assets: Assets | undefined,
  { series, seriesVersion }: Pick<Appliance, 'series' | 'seriesVersion'>,
) => (layouts.get(seriesVersion) ?? layouts.get(series))?.(assets);

export interface Scene {
  state: ApplianceState | undefined;
  /** The possible names of the highlighted zone. */
  zoneKeys: readonly (string | undefined)[];
  direction?: TemperatureDirection;
}

/**
 * Offline and faulty are settled first, so they never show a zone or an animation. Any other
 * state, including undefined, gets the picture of the zone.
 */
export function pictureOf(layout: SkeuLayout | undefined, { state, zoneKeys, direction }: Scene) {
  if (!layout) return {};
  if (state === 'offline') return { picture: layout.offline ?? layout.default };
  if (state === 'faulty') return { picture: layout.error ?? layout.default };
  // Undefined without a direction or in a layout without animations; the picture then stands
  // alone.
  const animation = direction && layout[direction === 'increasing' ? 'tempIncreasing' : 'tempDecreasing']?.uri;
  // Takes the first name that has a path, not just an entry. For "vtRoom1", undefined and "tarNix"
  // in pantrovoV2Skeu, the first two find nothing and the third gives the drawer's picture. If all
  // fail, the default is used, which may itself be undefined.
  return { animation, picture: zoneKeys.map((key = '') => layout.zones[key]).find(Boolean) ?? layout.default };
}
