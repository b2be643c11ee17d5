/*
 * Edits the nickname of the active appliance in a draft, which is stored only on saving. The typed
 * text is checked on each render: an empty name and special characters both become the page's
 * `problem`, but only the characters are also shown as an error at the field.
 */
import { useChange } from '@/_shared/blocks/change/useChange';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { Inputs } from '@/_shared/design-system/components/input/Inputs';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { typeToFullTypeName } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { specialCharactersIn } from './model/specialCharacters';

const { actions, selectors } = appliancesSlice;
/**
 * The field counts the text as typed, so spaces at the ends use up some of the 60 characters
 * although saving trims them.
 */
const LONGEST = 60;

export function ApplianceNameScreen() {
  const appliance = useAppSelector(selectors.getActiveAppliance);
  // Without a nickname the draft starts empty, and the field shows the full name of the type as
  // its placeholder.
  const draft = useDraft({ name: appliance?.nickName ?? '' });
  const { name } = draft.values;
  const { submit, ...saving } = useChange();
  const close = useClosePage();

  if (!appliance) return null;
  const { macAddress, applianceTypeName, seriesVersion } = appliance;
  // Each character is named once: "A & B & C." gives "& .". No match gives an empty string, and so
  // no refusal.
  const characters = specialCharactersIn(name).join(' ');
  const refusal = characters ? translate('APPLIANCE_SETTINGS.SPECIAL_CHARACTERS', { characters }) : undefined;
  // `close` is handed to `submit` instead of being called here, as the request is still to be
  // made.
  const save = () => submit(actions.updateApplianceName({ macAddress, name: name.trim() }), close);
  return (
    <DraftPage
      {...saving}
      title={translate('APPLIANCE_DASHBOARD.NAME')}
      draft={draft}
      problem={name.trim() === '' ? translate('APPLIANCE_DASHBOARD.NAME_MISSING') : refusal}
      onSave={save}
      guardsWhileSaving
    >
      <Inputs.TextField
        label={translate('APPLIANCE_DASHBOARD.NAME_LABEL')}
        placeholder={typeToFullTypeName(applianceTypeName, { seriesVersion })}
        value={name}
        onChange={(typed) => draft.change({ name: typed })}
        errorMessage={refusal}
        maxLength={LONGEST}
        autoFocus
        returnKeyType="done"
        testID="name"
      />
    </DraftPage>
  );
}
