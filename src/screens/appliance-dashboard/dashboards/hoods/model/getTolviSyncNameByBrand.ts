import { translate } from '@/app/core/translate';
import type { Brand } from '@/appliances/model/Brand';

const names: { readonly [Name in Brand]?: string } = {
  tresk: 'HO.DASHBOARD.TOLVI_SYNC_TITLE_TRESK',
  mordan: 'HO.DASHBOARD.TOLVI_SYNC_TITLE_MORDAN',
  pelva: 'HO.DASHBOARD.TOLVI_SYNC_TITLE_PELVA',
};

/** What a brand calls it when the hood follows the hob. */
export const getTolviSyncNameByBrand = (brand: Brand | undefined) =>
  translate((brand && names[brand]) ?? 'HO.DASHBOARD.TOLVI_SYNC_TITLE');
