/*
 * Describes the articles subsystem to the app: its logic, its screens and what it adds to the
 * family's how-tos. The implementations sit behind dynamic imports, so a bundler can split them
 * off and they are fetched when their `load` is called. Screens from the neighbouring discover and
 * energy provider folders are registered here too.
 */
import { howToArticles } from '@/account/family/model/howToArticles';
import type { Subsystem } from '@/app/core/Subsystem';
import { articlesSubjectChosen } from '@/appliances/state/selectorActions';

/**
 * The 'blog' in `slices` is the `name` of `blogSlice`, so the two have to change together.
 */
export const articles: Subsystem = {
  name: 'articles',
  logic: { slices: ['blog'], on: [articlesSubjectChosen], load: async () => (await import('./logic')).logic },
  brings: [howToArticles.with({ load: async () => (await import('./familyHowTos')).familyHowTos })],
  screens: {
    Articles: { load: async () => (await import('./ArticlesScreen')).ArticlesScreen },
    ArticleDetail: {
      load: async () => (await import('./ArticleDetailScreen')).ArticleDetailScreen,
      subject: { params: { idArticle: 'number' } },
    },
    BlogFilters: { load: async () => (await import('./BlogFiltersScreen')).BlogFiltersScreen },
    DiscoverDrawer: {
      load: async () => (await import('../discover/DiscoverDrawerScreen')).DiscoverDrawerScreen,
      presentation: 'modal',
    },
    Deals: { load: async () => (await import('../discover/DealsScreen')).DealsScreen },
    DealDetail: {
      // The subject here is an object parameter, whereas ArticleDetail is told a numeric id.
      load: async () => (await import('../discover/DealDetailScreen')).DealDetailScreen,
      subject: { params: { articleDetail: 'object' } },
    },
    EnergyProvider: {
      load: async () => (await import('../energy-providers/EnergyProviderScreen')).EnergyProviderScreen,
    },
  },
};
