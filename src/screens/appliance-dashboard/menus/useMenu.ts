/*
 * Gathers what an appliance's menu works with: the definition for its type, looked up through a
 * lazy entry, and the facts that its entries depend on. `useMenuFacts` merges store values, the
 * appliance record, the language and other hooks into one object, and the menu's own `select` adds
 * what that type needs. The caller gets both together with a loading flag.
 */
import { shallowEqual } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import { useLanguageContext } from '@/app/frame/translations/LanguageContext';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useApplianceSection } from '@/appliances/hooks/useApplianceSection';
import { getSeriesVersion } from '@/appliances/model/seriesVersion';
import { currentApplianceModel } from '@/appliances/state/activeAppliance';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { countUnreadNotifications } from '@/notifications/state/activeNotifications';
import { useNotification } from '@/notifications/useNotification';
import { hintsTipsSlice } from '@/screens/content/hints/state/hintsTipsSlice';
import { useIsOtaAvailable } from '@/screens/enrollment/useIsOtaAvailable';
import { utilsSlice } from '@/services/state/utilsSlice';
import { useReach } from '../components/useReach';
import type { MenuFacts, MenuType } from './model/ApplianceMenu';
import { applianceMenus } from './model/applianceMenus';
import { FeatureType } from './model/features';
import { GenericApplianceMenu } from './model/GenericApplianceMenu';
import { hasNewHintCategory } from './model/hasNewHintCategory';
import { useInfoToast } from './useInfoToast';
import { useNewFeatures } from './useNewFeatures';

/**
 * Returns a new object on each call, so it has to be read with `shallowEqual`; with the default
 * comparison by identity, every store change would cause a re-render. Each field should therefore
 * stay a plain value: a fresh array or object in here would count as changed each time.
 */
const getStoredFacts = (state: AppState) => ({
  modelVersion: getSeriesVersion(currentApplianceModel(state)?.attributes),
  isDemoMode: demoSlice.selectors.getIsDemoMode(state),
  country: utilsSlice.selectors.getJWTCountry(state).toUpperCase(),
  unreadNotifications: countUnreadNotifications(state),
  hasNewHints: hasNewHintCategory(hintsTipsSlice.selectors.hintsCategoryList(state)),
});

/**
 * The language is cut to two letters, so "en-GB" becomes "en".
 */
function useMenuFacts(): MenuFacts {
  const appliance = useApplianceRecord();
  // `modelVersion` is taken out because it isn't a fact itself. It is the first choice for
  // `series`, before the appliance's own version and series; an empty string is passed over too.
  const { modelVersion, ...stored } = useAppSelector(getStoredFacts, shallowEqual);
  const toast = useInfoToast();
  return {
    ...stored,
    appliance,
    series: modelVersion || appliance?.seriesVersion || appliance?.series,
    reach: useReach(),
    language: useLanguageContext().language.slice(0, 2),
    isOtaAvailable: useIsOtaAvailable().isOtaAvailable,
    hasNewStatistics: useNewFeatures().getNewFeaturesCountByType(FeatureType.STATISTICS) > 0,
    search: useApplianceSection().search,
    dispatch: useAppDispatch(),
    toast,
    notify: useNotification(),
    showFeatureNotAvailableToast: () =>
      toast(NotificationIds.GENERAL.FEATURE_NOT_AVAILABLE, 'ATW.DASHBOARD.COMING_SOON_TITLE'),
  };
}

/** A type's menu and the facts for it. Status messages only cause a re-render if `select` reads a changed value. */
export function useMenu(type: MenuType | undefined) {
  // The generic menu stands in whenever there is no value, so `isLoading` is what tells a menu
  // still on its way from a type without one.
  const { status, value: menu = GenericApplianceMenu } = useLazyEntry(applianceMenus, type);
  const facts = useMenuFacts();
  // The optional call is inside the selector so that the hook runs on each render, whether or not
  // the menu has a `select`.
  const own = useAppSelector((state) => menu.select?.(state), shallowEqual);
  // `own` is spread last, so a menu's value replaces a general fact of the same name.
  return { menu, facts: { ...facts, ...own }, isLoading: status === 'loading' };
}
