import { useCatalogueStatus } from '../../../components/useCatalogueStatus';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';

const texts = { title: 'OWN_RECIPES.NO_PROGRAMS', description: 'OWN_RECIPES.NO_PROGRAMS_DESCRIPTION' };

/** Replaces a page that needs the appliance's programs until they are loaded. */
export const ProgramsAwaited = ({ title }: { title: string }) => (
  <PageFrame title={title} {...useCatalogueStatus(texts)} />
);
