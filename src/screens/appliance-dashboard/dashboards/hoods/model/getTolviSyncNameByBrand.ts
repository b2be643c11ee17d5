import { translate } from '@/app/core/translate';
import type { Brand } from '@/appliances/model/Brand';

const names: { readonly [Name in Brand]?: string } = {
  tresk: 'HO.DASHBOARD.TOLVI_SYNC_TITLE_TRESK',
  mordan: 'HO.DASHBOARD.TOLVI_SYNC_TITLE_MORDAN',
  pelva: 'HO.DASHBOARD.TOLVI_SYNC_TITLE_PELVA',
};

/** The brand's name for the feature that lets the hob control the hood. */
export const getTolviSyncNameByBrand = (brand: Brand | undefined) =>
  translate((brand && names[brand]) ?? 'HO.DASHBOARD.TOLVI_SYNC_TITLE');
