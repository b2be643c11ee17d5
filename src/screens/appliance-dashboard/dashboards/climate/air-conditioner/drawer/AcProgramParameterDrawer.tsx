/*
 * Shows one setting of a program in a sheet and changes only a draft of it, so the program stays
 * as it is until the parent receives a confirmed change. ParameterPicker replaces the draft with
 * each choice, and drawerTexts derives the title and the explanations from it. The draft also
 * holds the step: in the POSITION step the back button, and in some cases the confirm button,
 * leads to the first step instead of out of the drawer.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { SettledButton } from '@/_shared/design-system/components/button/SettledButton';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { SheetHeader } from '@/_shared/design-system/components/sheet/SheetHeader';
import { SheetSurface, type SheetSurfaceProps } from '@/_shared/design-system/components/sheet/SheetSurface';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import type { MainEditableParameters } from '../model/acProgramEnums';
import type { AcUnit } from '../model/AcUnit';
import type { AcValues } from '../model/AcValues';
import { drawerTexts, type Room } from '../model/drawerTexts';
import { changeOf, confirmLeadsBack, draftOf, lacksPosition, toFirstStep } from '../model/parameterChange';
import type { ParameterChange } from '../model/parameterChange';
import { ParameterPicker } from './ParameterPicker';

export interface AcProgramParameterDrawerProps extends Room {
  /** Undefined while the drawer is closed. */
  contentType: MainEditableParameters | undefined;
  unit: AcUnit;
  /** The parameter definitions of the program that is being edited. */
  definitions: ParameterDefinitions | undefined;
  selectedParameters: AcValues;
  isDemoMode: boolean;
  /** Called only when a value is confirmed. The parent then closes the drawer. */
  onConfirm: (change: ParameterChange) => void;
  onCloseAction: () => void;
  /** What the sheet shows while no setting is open. By default it's closed then. */
  overview?: SheetSurfaceProps;
}

/** Edits one setting of a program in a draft, which is reset to the program's values at each opening. */
export function AcProgramParameterDrawer(props: AcProgramParameterDrawerProps) {
  const { contentType, unit, definitions, selectedParameters, isDemoMode, onConfirm, onCloseAction, overview } = props;
  const { colors } = useDesignSystem().semanticTkn;
  // The function runs at the first render only. That draft is already the right one if the drawer
  // is mounted open, because the comparison below then finds no change.
  const [draft, setDraft] = useState(() => draftOf(selectedParameters, unit));
  const [isExplaining, setIsExplaining] = useState(false);
  // Keeps the last content while the drawer slides out.
  const [shown, setShown] = useState({ opened: contentType, content: contentType ?? 'FAN_SPEED' });
  // State is set during the render on purpose: React then renders again at once, and the old draft
  // never reaches the screen, as it could with an effect. The condition is false the second time,
  // since opened then equals contentType.
  if (contentType !== shown.opened) {
    // Closing FAN_SPEED gives { opened: undefined, content: 'FAN_SPEED' }. The picker stays in
    // place, and opening FAN_SPEED again still counts as a change, so the draft is reset.
    setShown({ opened: contentType, content: contentType ?? shown.content });
    if (contentType) {
      setDraft(draftOf(selectedParameters, unit));
      setIsExplaining(false);
    }
  }

  // Takes shown.content, because contentType is already undefined while the drawer closes.
  const { title, description, information } = drawerTexts(shown.content, draft, unit, props, isExplaining);
  const back = () => (draft.step === 'POSITION' ? setDraft(toFirstStep(draft)) : onCloseAction());
  function confirm() {
    // Here the confirmation only ends the position step. The drawer stays open and the parent
    // hears nothing yet.
    if (confirmLeadsBack(draft, unit)) setDraft(toFirstStep(draft));
    else if (contentType) onConfirm(changeOf(contentType, draft, unit));
  }

  const header = (
    <Box flexDirection="row" alignItems="center">
      <Box flex={1}>
        <SheetHeader title={title} />
      </Box>
      {information.length > 0 && (
        <Button.Icon
          iconMonochromeName={isExplaining ? 'icon.common.close' : 'icon.cross.help'}
          accessibilityLabel={translate(isExplaining ? 'DS.GENERAL.SHOW_LESS' : 'DS.GENERAL.MORE_INFO')}
          onPress={() => setIsExplaining(!isExplaining)}
        />
      )}
    </Box>
  );
  // The explanation takes the place of the picker, so there is nothing to confirm and the footer
  // goes away. Demo mode keeps the footer, and there the button also stays enabled when a position
  // is lacking.
  const footer = (!isExplaining || isDemoMode) && (
    <Box flexDirection="row" alignItems="center" gap={12}>
      <Button.Icon
        iconMonochromeName="icon.common.arrow-back"
        color={colors.kuv_sem_color_accent_primary}
        accessibilityLabel={translate('GLOBALS.GENERAL.BACK')}
        onPress={back}
        testID="drawer-back"
      />
      <Box flex={1}>
        <SettledButton
          isFullWidth
          label={translate('GLOBALS.GENERAL.CONFIRM')}
          isDisabled={!isDemoMode && lacksPosition(draft, unit)}
          disabledReason={translate('BLOCKS.DRAWER.CHOOSE_FIRST')}
          onPress={confirm}
          testID="ConfirmBtn"
        />
      </Box>
    </Box>
  );

  // Both returns give a SheetSurface in the same place, so React keeps one sheet and changes its
  // props when a setting opens. With an overview, the last content isn't kept on screen after
  // closing.
  if (overview && !contentType) return <SheetSurface {...overview} />;
  return (
    <SheetSurface
      isVisible={!!contentType}
      onClose={onCloseAction}
      accessibilityLabel={title}
      header={header}
      footer={footer}
    >
      <Box gap={16}>
        {(isExplaining ? information : description ? [description] : []).map((text) => (
          <Typography key={text} variant="body_md_regular" color={colors.kuv_sem_color_onSurface_secondary}>
            {text}
          </Typography>
        ))}
        {!isExplaining && (
          <ParameterPicker
            content={shown.content}
            unit={unit}
            definitions={definitions}
            draft={draft}
            onChange={setDraft}
          />
        )}
      </Box>
    </SheetSurface>
  );
}
