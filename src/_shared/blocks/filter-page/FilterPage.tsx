import { Fragment, useState, type ReactNode } from 'react';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';

interface FilterPageProps<Filters> extends Pick<PageFrameProps, 'status' | 'onRetry'> {
  title?: string;
  /** Those that hold now. They stay so until `onApply`. */
  filters: Filters;
  /** What "Reset" leads to. */
  noFilters: Filters;
  /** Stores them and leads back to the list. */
  onApply: (filters: Filters) => void;
  /** How many entries would be left, where the phone can tell. */
  countOf?: (filters: Filters) => number;
  /** The groups: `ChipGroup`, `OneChoice` for an order, switch rows, sliders. */
  children: (filters: Filters, change: (changed: Partial<Filters>) => void) => ReactNode;
}

/** A page on which a list is narrowed and ordered. */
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
  // Sliders keep their own place: after a reset they begin afresh.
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
