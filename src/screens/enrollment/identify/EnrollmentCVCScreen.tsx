/*
 * Shows the entries of seriesCVC as picture tiles, holds the chosen one in local state and passes
 * it to AddDataTutorial as a route parameter.
 */
import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { IconIllustrative } from '@/_shared/design-system/components/icon/IconIllustrative';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { seriesCVC, type TypeCVC } from '../model/typeCVC';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';

/**
 * Built once on import, so the labels stay translation keys here. They are translated while
 * rendering; otherwise the texts would keep the language of the import.
 */
const kinds = seriesCVC.map(({ id, label, iconName }) => ({
  value: id,
  label,
  picture: <IconIllustrative name={iconName} size="lg" />,
}));

/** Asks for the kind of vacuum cleaner, which determines where its label is. The question can be skipped. */
export function EnrollmentCVCScreen() {
  // Undefined until a tile is pressed. Continue isn't disabled meanwhile, so skipping means that
  // AddDataTutorial receives an undefined vacuumKind.
  const [vacuumKind, setVacuumKind] = useState<TypeCVC>();
  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.CVC')}
      stage="prepare"
      primary={button('GLOBALS.GENERAL.CONTINUE', () => NavigationService.navigate('AddDataTutorial', { vacuumKind }))}
    >
      <OneChoice
        layout="tiles"
        choices={kinds.map((kind) => ({ ...kind, label: translate(kind.label) }))}
        value={vacuumKind}
        onChange={setVacuumKind}
        accessibilityLabel={translate('ENROLLMENT_COMMON.CVC.KIND')}
      />
    </EnrollmentPage>
  );
}
