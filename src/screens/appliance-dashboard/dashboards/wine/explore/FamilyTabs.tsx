/*
 * Exports two tab screens that differ only in the lazy point they pass on. Each renders the same
 * private component, which reads the menu type of the current dashboard from the store and hands
 * both to LazyEntryView, along with a loading page, an empty fallback and a failure page whose
 * retry button calls the callback it receives.
 */
import type { ComponentType } from 'react';
import { LoadingPage } from '@/_shared/design-system/components/page/LoadingPage';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import type { LazyPoint } from '@/app/core/defineLazyPoint';
import { useAppSelector } from '@/app/core/hooks';
import { LazyEntryView } from '@/app/core/LazyEntryView';
import { getDashboardSubject } from '../../../frame/state/dashboardSubject';
import type { MenuType } from '../../../menus/model/ApplianceMenu';
import { exploreTabs, shopTabs } from './model/familyTabs';

/** A tab whose content is registered by each family. */
function FamilyTab({ point }: { point: LazyPoint<ComponentType, MenuType> }) {
  // Without a dashboard subject the optional chain gives undefined, which goes on unchanged as the
  // family to look up.
  const menuType = useAppSelector((state) => getDashboardSubject(state)?.menuType);
  return (
    <LazyEntryView
      point={point}
      for={menuType}
      props={{}}
      placeholder={<LoadingPage />}
      fallback={null}
      renderFailure={(retry) => <PageFrame status="failed" onRetry={retry} />}
    />
  );
}

export const Blog = () => <FamilyTab point={exploreTabs} />;
export const EStore = () => <FamilyTab point={shopTabs} />;
