import type { NoParams } from '@/app/core/Routes';
import type { Deal } from './deals';

declare module '@/app/core/Routes' {
  interface Routes {
    /** News and promotions, drawn up over the home. */
    DiscoverDrawer: NoParams;
    Deals: NoParams;
    DealDetail: { articleDetail: Deal };
    ScanCodePromo: NoParams;
  }
}
