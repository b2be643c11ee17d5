/*
 * Requests the energy providers for a category and gives a component their names, the selection,
 * and the loading and failure state from the store. The request goes out on mount and again when
 * the category changes.
 */
import { useCallback, useEffect } from 'react';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { actions, selectors } = appliancesSlice;

/** The providers for a service, and the one that the person has chosen here or on another phone. */
export function useEnergyProviders(category?: string) {
  const dispatch = useAppDispatch();
  const providers = useAppSelector(selectors.getEnergyProviders);
  const selected = useAppSelector(selectors.getSelectedEnergyProvider);
  const hasFailed = useAppSelector((state) => selectors.getFailedReading(state) === 'providers');
  const isLoading = useLoader('retrieveEnergyProviders');
  const saved = providers.find((provider) => provider.selected)?.name;

  const reload = useCallback(() => {
    // Cleared first, so that a retry doesn't start with the old failure still showing.
    dispatch(actions.setFailedReading(null));
    dispatch(actions.retrieveEnergyProviders(category));
  }, [dispatch, category]);
  useEffect(reload, [reload]);
  // Depends on the name alone: a reload that leaves it unchanged doesn't overwrite a choice made
  // in the meantime.
  useEffect(() => {
    if (saved) dispatch(actions.setSelectedEnergyProvider(saved));
  }, [dispatch, saved]);

  return { names: providers.flatMap(({ name }) => name ?? []), selected, isLoading, hasFailed, reload };
}
