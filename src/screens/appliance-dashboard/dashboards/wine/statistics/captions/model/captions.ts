import { colors } from '@/_shared/design-system/model/legacyColors';

const KEY = 'WC.VIRTUAL_WINE_STATS_CAPTION';

const item = (name: string, topicColor: string) => ({
  title: `${KEY}.${name}_TITLE`,
  description: `${KEY}.${name}_DESCRIPTION`,
  topicColor,
});

/**
 * The sections of the page about the cellar's value, each with its picture in the cloud's list of assets and its
 * explanations.
 */
export const captions = [
  {
    picture: 'CELLAR_VALUE_AND_RATING',
    items: [item('CELLAR_VALUE', colors.dullRipeLemon), item('AVERAGE_RATING', colors.dullCarrotOrange)],
  },
  {
    picture: 'WINE_BOTTLES_OVERVIEW',
    items: [item('WINE_BOTTLES', colors.dullAtlantis)],
  },
  { picture: 'GRAPH', items: [item('GRAPH', colors.dullPictonBlue)] },
  { picture: 'VALUE_AND_RATING', items: [item('VALUE_AND_RATING', colors.dullLavander)] },
];
