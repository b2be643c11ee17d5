/*
 * Offers the ways to choose a start time: one row for each usable provider, and one for the
 * person's own time. Each linked provider goes through providerRoute, and those without a usable
 * page are dropped. A press hands the route to `follow`, which navigates or shows a notice. The
 * route's params carry the selected program in one of two forms, navigationParams or
 * selectedProgramItem, and which is present decides where the rows lead.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { env } from '@/app/core/rootConfig';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { scheduleRoute } from '@/programs/detail/model/scheduleRoute';
import { getEnergyFacts } from '@/programs/detail/state/getEnergyFacts';
import { providerTexts } from '@/scheduling/smart-energy/model/providerTexts';
import { providerName } from '@/screens/content/energy-providers/model/providerName';
import { providerRoute } from '../model/providerRoute';
import { hasTariff } from '../model/providers';
import { SmartGridInfo } from './SmartGridInfo';
import { useLinkedProviders } from './useLinkedProviders';

const { navigate } = NavigationService;

/** Selects who chooses the start time: one of the person's energy providers, or the person. */
export function StandardSmartPrograms() {
  const { params } = useKuvRoute<'StandardSmartPrograms'>();
  const { navigationParams, selectedProgramItem: item } = params;
  // The store is read when a row is pressed, so the screen doesn't render again each time the
  // energy facts change.
  const store = useStore<AppState>();
  const type = useAppSelector(getActiveApplianceType) ?? '';
  const { providers, page } = useLinkedProviders();
  const { toastMessage } = useNotification();
  // The explanation replaces the content of this screen instead of being a route of its own, so
  // closing it returns here with the params intact.
  const [isExplaining, setIsExplaining] = useState(false);
  const endExplaining = () => setIsExplaining(false);
  useStepBack(isExplaining, endExplaining);
  // Must stay below all the hooks, because React needs the same hooks in the same order on every
  // render.
  if (isExplaining) return <SmartGridInfo assetPath={params.assetPath} onClose={endExplaining} />;

  // Undefined without an item; spreading undefined adds nothing, so AddProgramSchedule then opens
  // without a selected program.
  const chosenProgram = item && { fromDetail: true, item };
  // The three page routes return early, which leaves only 'comingSoon' for the message at the end.
  // A new kind of route needs its own branch, or it would end in that message.
  function follow(route: NonNullable<ReturnType<typeof providerRoute>>) {
    if (route.to === 'plan') return navigate(route.name, route.params);
    if (route.to === 'schedule') return navigate(Screen.AddProgramSchedule, { ...route.params, ...chosenProgram });
    if (route.to === 'tariff') return navigate(Screen.SmartTariffScheduleWashing, route.params);
    toastMessage(NotificationIds.GENERAL_ID.COMING_SOON, {
      message: translate('GLOBAL.GENERAL.FUNCTION_AVAILABLE_SOON'),
      icon: 'exclamation-circle',
    });
  }
  function chooseOwnTime() {
    // Without a prepared command, the person goes to the general form, with the selected item if
    // there is one.
    if (!navigationParams) return navigate(Screen.AddProgramSchedule, { ...chosenProgram });
    // Hides the linked providers from scheduleRoute, since the person has just decided against
    // them. The two overrides must come after the spread, or the store's values would win.
    const withoutProvider = { ...getEnergyFacts(store.getState(), type), smartSolar: undefined, isEnrolled: false };
    // Only one of the possible results is tested; any other leads to NewScheduleProgram, which is
    // also told whether a linked provider has a tariff.
    if (scheduleRoute(withoutProvider) === Screen.ProgramSchedule)
      navigate(Screen.ProgramSchedule, { scheduleParams: navigationParams });
    else navigate(Screen.NewScheduleProgram, { ...navigationParams, smartTariffStart: providers.some(hasTariff) });
  }

  // Returning an empty or one-element array lets flatMap filter and map in one pass. With a solar
  // and a tariff provider, a 'tariff' route and no navigationParams, only the solar row remains.
  const offers = providers.flatMap((provider) => {
    const route = providerRoute(provider, params, type, env.KUV_ENV === 'prd');
    // The tariff's page needs a selected program.
    return route && (route.to !== 'tariff' || navigationParams) ? [{ provider, route }] : [];
  });
  // The row for linking a provider waits until there is no page status, so it doesn't appear
  // during loading or after a failure. The person's own time can be chosen in either case.
  return (
    <PageFrame
      title={translate('AC.HEADER_NAME.SCHEDULE_PROGRAM')}
      action={{
        iconMonochromeName: 'icon.cross.info',
        accessibilityLabel: translate('SMART_ENERGY.INFO.TITLE'),
        // From here until endExplaining runs, SmartGridInfo is rendered instead of this page.
        onPress: () => setIsExplaining(true),
      }}
    >
      <PagePicture name="smart-energy-hours" />
      <PageSection title={translate('SMART_ENERGY.CHOICE.BY_PROVIDER')}>
        {page.status && <PageStatus status={page.status} onRetry={page.onRetry} />}
        <List.Item>
          {offers.map(({ provider, route }) => (
            <Item.Semantic
              key={provider.name}
              title={
                hasTariff(provider) ? translate('SMART_SOLAR.SMART_TARIFF.TITLE') : providerTexts(provider.name).title
              }
              description={translate(hasTariff(provider) ? 'SMART_ENERGY.CHOICE.CHEAP' : 'SMART_ENERGY.CHOICE.SUNNY', {
                name: providerName(provider.name),
              })}
              leadingIcon={{ iconMonochromeName: hasTariff(provider) ? 'icon.cross.eco' : 'icon.cross.sun' }}
              interactionType="navigation"
              onPress={() => follow(route)}
              testID={`provider-${provider.name}`}
            />
          ))}
          <Item.Semantic
            isVisible={offers.length === 0 && !page.status}
            title={translate('SMART_SOLAR.LINK_ONE')}
            leadingIcon={{ iconMonochromeName: 'icon.cross.sun' }}
            interactionType="navigation"
            onPress={() => navigate('SmartSolar')}
          />
        </List.Item>
      </PageSection>
      <PageSection title={translate('SMART_ENERGY.CHOICE.BY_CLOCK')}>
        <List.Item>
          <Item.Semantic
            title={translate('SMART_ENERGY.CHOICE.OWN_TIME')}
            leadingIcon={{ iconMonochromeName: 'icon.cross.schedule' }}
            interactionType="navigation"
            onPress={chooseOwnTime}
            testID="own-time"
          />
        </List.Item>
      </PageSection>
    </PageFrame>
  );
}
