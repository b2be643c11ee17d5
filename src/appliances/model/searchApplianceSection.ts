import type { ApplianceConfiguration } from '@/services/configuration/model/Configuration';
import type { Appliance } from './Appliance';
import type { SECTION_ENUM } from './SECTION_ENUM';

interface Search {
  activeAppliance?: Pick<Appliance, 'applianceTypeName'>;
  /** The configurations of all types. */
  sections?: Readonly<Record<string, ApplianceConfiguration | undefined>>;
  section: SECTION_ENUM;
}

/** The configured flag of a feature for the appliance's type; null when there is none. */
export const searchApplianceSection = ({ activeAppliance, sections, section }: Search): boolean | null =>
  sections?.[activeAppliance?.applianceTypeName ?? '']?.sections?.[section] ?? null;
