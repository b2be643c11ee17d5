import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useCatalogueStatus } from '../../ovens/programs/useCatalogueStatus';

const texts = { title: 'OWN_RECIPES.NO_PROGRAMS', description: 'OWN_RECIPES.NO_PROGRAMS_DESCRIPTION' };

/** In place of a page that can't do without the appliance's programs. */
export const ProgramsAwaited = ({ title }: { title: string }) => (
  <PageFrame title={title} {...useCatalogueStatus(texts)} />
);
