import { Fragment, useState, type ReactNode } from 'react';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';

interface FilterPageProps<Filters> extends Pick<PageFrameProps, 'status' | 'onRetry'> {
  title?: string;
  /** The current filters. They only change by `onApply`. */
  filters: Filters;
  /** The filters after "Reset". */
  noFilters: Filters;
  /** Stores the filters and goes back to the list. */
  onApply: (filters: Filters) => void;
  /** The number of results, if it can be computed on the phone. */
  countOf?: (filters: Filters) => number;
  /** The filter groups: `ChipGroup`, `OneChoice` for the sort order, switch rows, sliders. */
  children: (filters: Filters, change: (changed: Partial<Filters>) => void) => ReactNode;
}

/** A page to filter and sort a list. */
export function FilterPage<Filters extends object>(props: FilterPageProps<Filters>) {
  const {
    title = translate('GLOBALS.GENERAL.FILTER'),
    filters,
    noFilters,
    onApply,
    countOf,
    children,
    ...page
  } = props;
  const [tried, setTried] = useState<Filters>();
  const values = tried ?? filters;
  const change = (changed: Partial<Filters>) => setTried((before = filters) => ({ ...before, ...changed }));
  // Used as the key, to mount the sliders anew after a reset: they keep their position in their own state.
  const [resets, setResets] = useState(0);
  const reset = () => {
    setTried(noFilters);
    setResets(resets + 1);
  };

  const count = countOf?.(values);
  const buttons = {
    buttonPrimary: {
      label: translate(count === undefined ? 'BLOCKS.FILTER.APPLY' : 'BLOCKS.FILTER.APPLY_COUNTED', { count }),
      onPress: () => onApply(values),
      testID: 'apply-filters',
    },
    buttonGhost: { label: translate('GLOBALS.GENERAL.RESET'), onPress: reset },
  };
  return (
    <PageFrame {...page} title={title} buttons={page.status ? undefined : buttons}>
      <Fragment key={resets}>{children(values, change)}</Fragment>
    </PageFrame>
  );
}
