/*
 * Switches between two views: the offers of a provider, and a searchable list to choose one from.
 * The offers appear when a provider is known and no search is open; opening the search, even with
 * an empty text, brings up the list. A choice is submitted first, and take then stores it and
 * closes the search, which leads back to the offers. In the demo it is stored directly.
 */
import { useState } from 'react';
import { failureText } from '@/_shared/blocks/change/failureText';
import { useChange } from '@/_shared/blocks/change/useChange';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { matchesSearch } from '@/app/core/search';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { Stories } from '../articles/components/Stories';
import { ProviderOffers } from './components/ProviderOffers';
import { SearchBoxEnergyProvider } from './components/SearchBoxEnergyProvider';
import { useEnergyProviders } from './components/useEnergyProviders';
import { useProviderList } from './components/useProviderList';
import { noProviderSelected } from './model/noProviderSelected';
import { providerName } from './model/providerName';

const { actions } = appliancesSlice;

/** Somebody without a provider is shown the one that the maker recommends. */
function Offers({ provider }: { provider: string }) {
  // The first entry of the list is the recommended partner. Somebody without a provider sees its
  // logo and offers, so the list must not be empty in that case.
  const [partner] = useProviderList().providersList;
  const hasNone = provider === noProviderSelected;
  const name = hasNone ? partner.value : provider;
  const title = hasNone ? 'MARKETING.ENERGY_PROVIDER.PARTNER_OFFERS' : 'MARKETING.ENERGY_PROVIDER.OFFERS';
  // The key remounts ProviderOffers when the name changes, so no state of one provider's offers
  // carries over to the next.
  return (
    <PageSection title={translate(title, { name: providerName(name) })} gap={12}>
      {hasNone && !!partner.logo && <Picture source={{ uri: partner.logo }} width={96} height={48} />}
      <ProviderOffers key={name} providerName={name} />
    </PageSection>
  );
}

/** The person names their energy provider, and sees its offers. */
export function EnergyProviderScreen() {
  // The route can be opened without params, hence the empty object; both values are then
  // undefined.
  const { noProvider, liferayCategory: category } = useKuvRoute<'EnergyProvider'>().params ?? {};
  const dispatch = useAppDispatch();
  const { names, selected, isLoading, hasFailed, reload } = useEnergyProviders(category);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const saving = useChange({ isOnlyShownInDemo: true });
  /** The search text; undefined while the offers are shown. */
  const [search, setSearch] = useState<string>();
  // The name last submitted, so that just its row shows the waiting state while the change is
  // being saved.
  const [picked, setPicked] = useState('');

  // Undefined, not an empty text, closes the search: an empty text would keep the list open.
  function take(name: string) {
    dispatch(actions.setSelectedEnergyProvider(name));
    setSearch(undefined);
  }
  // Outside the demo, take runs as the callback of the submitted change, so a refused choice
  // leaves the list open with the error above it. The name is marked as picked only if submit
  // reports that it took the change on.
  function pick(name: string) {
    if (isDemoMode) take(name);
    else if (saving.submit(actions.setEnergyProvider({ name, category }), () => take(name))) setPicked(name);
  }

  const title = translate('MARKETING.ENERGY_PROVIDER.TITLE');
  // A saved provider wins over the route's noProvider. With noProvider and nothing saved, the
  // recommended offers are shown straight away, without saving a choice.
  const provider = selected || (noProvider && noProviderSelected);
  if (provider && search === undefined) {
    return (
      <PageFrame title={title}>
        <SearchBoxEnergyProvider title={translate('MARKETING.ENERGY_PROVIDER.CHANGE')} action={() => setSearch('')} />
        <Offers provider={provider} />
      </PageFrame>
    );
  }

  // Searches the displayed names, not the stored ones, so that people find what they read. Without
  // a search text the comparison is made with an empty one.
  const found = names.filter((name) => matchesSearch(providerName(name), search ?? ''));
  // Loading comes before failure, so a retry shows progress instead of the old error. If neither
  // applies and there are no names, the page has no status and the empty state in the list's place
  // is shown.
  const withoutAny = isLoading ? 'loading' : hasFailed ? 'failed' : undefined;
  // The status is dropped as soon as there are names, so a list already loaded stays usable while
  // a later reading runs or fails.
  return (
    <PageFrame
      title={title}
      subtitle={translate('MARKETING.ENERGY_PROVIDER.QUESTION')}
      status={names.length > 0 ? undefined : withoutAny}
      onRetry={reload}
      buttons={{
        buttonGhost: {
          label: translate('MARKETING.ENERGY_PROVIDER.EMPTY_PROVIDER'),
          // Having no provider is saved like a real choice, under the special name
          // noProviderSelected, which Offers recognises.
          onPress: () => pick(noProviderSelected),
        },
      }}
    >
      <SearchBoxEnergyProvider
        isTextInput
        title={translate('MARKETING.ENERGY_PROVIDER.SEARCH')}
        value={search}
        findsNothing={found.length === 0}
        actionOnChange={setSearch}
      />
      {saving.hasFailed && (
        <InfoBox.Standalone
          type="error"
          description={failureText(saving.outcome, 'MARKETING.ENERGY_PROVIDER.SAVE_FAILED')}
        />
      )}
      {found.length > 0 ? (
        <List.Item>
          {found.map((name) => (
            <Item.Semantic
              key={name}
              interactionType="navigation"
              title={providerName(name)}
              feedback={name === selected ? { label: translate('MARKETING.ENERGY_PROVIDER.YOURS') } : undefined}
              state={saving.isSaving && name === picked ? 'waiting' : undefined}
              onPress={() => pick(name)}
            />
          ))}
        </List.Item>
      ) : (
        <EmptyState
          illustrationName="SEARCH"
          title={translate('MARKETING.ENERGY_PROVIDER.NOT_FOUND_TITLE')}
          description={translate('MARKETING.ENERGY_PROVIDER.NOT_FOUND_DESCRIPTION')}
        />
      )}
      <Stories subject="energyProviders" />
    </PageFrame>
  );
}
