/*
 * Builds the titles and the link for the program lists; `as const` keeps the entries a tuple, so
 * callers can take them by position.
 */
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';

const TITLES = 'WASHING_CMD&CTRL.DASHBOARD_TAB';

/** The dashboard's two lists of programs, and the link to all programs. */
export const washDashboardTabs = (goToProgramList: () => void) =>
  [
    { id: 'last', title: `${TITLES}.LAST_TITLE` },
    { id: 'favorites', title: `${TITLES}.FAVORITES_TITLE` },
    {
      id: 'see-all',
      title: `${TITLES}.SEE_ALL`,
      // The tap is reported before the navigation starts.
      navigationAction() {
        mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.SEE_ALL });
        goToProgramList();
      },
    },
  ] as const;
