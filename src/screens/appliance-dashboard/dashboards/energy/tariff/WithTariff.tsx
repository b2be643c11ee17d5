/*
 * Loads what the tariff pages have in common and renders the given page only when both parts are
 * there. Until then a frame with the shared title shows the status of the part that is missing.
 */
import type { ComponentType } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import type { ProgramToDelay } from '@/scheduling/delayed-start/model/ProgramToDelay';
import { useProgramToDelay } from '@/scheduling/delayed-start/useProgramToDelay';
import type { TariffHour } from '@/services/configuration/model/Configuration';
import type { TariffParams } from '../model/routes';
import { useTariff } from './useTariff';

export interface TariffPageProps extends TariffParams {
  toDelay: ProgramToDelay;
  tariff: readonly TariffHour[];
}

/** Renders a page once its program and the prices are loaded. */
export function WithTariff({ params, Page }: { params: TariffParams; Page: ComponentType<TariffPageProps> }) {
  const { toDelay, withoutProgram } = useProgramToDelay(params.info);
  const { tariff, withoutTariff } = useTariff();
  // Inside the page, program and tariff are therefore always defined. If both are missing, the
  // frame shows the program's status first.
  if (toDelay && tariff) return <Page {...params} toDelay={toDelay} tariff={tariff} />;
  return (
    <PageFrame title={translate('SMART_SOLAR.SMART_TARIFF.TITLE')} {...(toDelay ? withoutTariff : withoutProgram)} />
  );
}
