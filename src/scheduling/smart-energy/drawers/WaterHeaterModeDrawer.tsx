import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import type { StepDrawerProps } from '../../forms/model/StepDrawer';
import { filterProgramsList } from '../../model/programLists';

const icons: Readonly<Record<string, AnyIcon | undefined>> = {
  ECO: 'icon.cross.eco',
  MAX: 'icon.cross.turbo',
  BPS: 'icon.cross.diamond',
  VAC: 'icon.cross.sun',
};

/** The chosen mode with what it does, and below it the others. */
export function WaterHeaterModeDrawer({ drawer, form, appliance, commands, onConfirm }: StepDrawerProps) {
  const modes = filterProgramsList(commands, false, appliance).filter(({ programName }) =>
    checkTranslationAccuracy(programName),
  );
  const choices = modes.map(({ programName }) => ({
    value: programName,
    label: translate(programName),
    icon: icons[programName.split('.').at(-1) ?? ''] ?? 'icon.cross.temperature',
  }));
  function confirm(programName: string) {
    const { parameters = {} } = modes.find((mode) => mode.programName === programName) ?? {};
    if (programName !== form.programName)
      onConfirm({ changes: { programName, aCOptions: parameters, temperature: Number(parameters.tempSel) || 0 } });
  }
  return (
    <OptionDrawer {...drawer} value={form.programName || undefined} onConfirm={confirm}>
      {(tried, onChange) => {
        const selected = choices.find(({ value }) => value === tried);
        const description = translate(commands?.startProgram?.[tried ?? '']?.description ?? '');
        return (
          <>
            {selected && (
              <>
                <Typography variant="body_md_bold">{translate('WH.MODE_SETTINGS.SELECTED_MODE')}</Typography>
                <OneChoice choices={[{ ...selected, description }]} value={tried} onChange={onChange} />
                <Typography variant="body_md_bold">{translate('SMART_ENERGY.PLAN.OTHER_MODES')}</Typography>
              </>
            )}
            <OneChoice
              accessibilityLabel={drawer.title}
              choices={choices.filter((choice) => choice !== selected)}
              value={tried}
              onChange={onChange}
            />
          </>
        );
      }}
    </OptionDrawer>
  );
}
