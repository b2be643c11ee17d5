import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    Articles: NoParams;
    ArticleDetail: {
      idArticle: number;
      isPromo?: boolean;
      fromLiferay?: boolean;
      /** The service for which it leads on to the energy providers. */
      liferayCategory?: string;
      category?: string;
      isPetDashboard?: boolean;
    };
    BlogFilters: NoParams;
  }
}
