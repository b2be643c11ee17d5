/*
 * Shows the web page whose address comes with the route, inside a frame with a fixed title. An
 * address that isOwnPage rejects puts the frame in its empty state with an explanation. The frame
 * itself doesn't scroll, which leaves scrolling to the web page.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { OwnWebPage } from '@/account/components/OwnWebPage';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { isOwnPage } from '@/services/configuration/model/isOwnPage';

const USER_AGENT = 'Mozilla/5.0 (Linux; Win64; x64; rv:46.0)r Gecko/20100101 Firefox/68.0';

/** Only the maker's own pages are opened, as scripts are enabled. */
export function WebViewPolicy() {
  // The route may be opened without params, so the check below gets a string instead of undefined.
  const { uri = '' } = useKuvRoute<'WebViewPolicy'>().params ?? {};
  const title = translate('REF.PROACTIVE.POLICY');
  return (
    <PageFrame
      title={title}
      isScrollable={false}
      status={isOwnPage(uri) ? undefined : 'empty'}
      emptyState={{ illustrationName: 'NO_DATA', title: translate('REF.PROACTIVE.NO_PAGE') }}
    >
      <OwnWebPage address={uri} title={title} userAgent={USER_AGENT} />
    </PageFrame>
  );
}
