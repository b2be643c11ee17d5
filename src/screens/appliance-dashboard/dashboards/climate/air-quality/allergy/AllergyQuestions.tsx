/*
 * Shows the answers of an allergy profile as rows and lets each be edited in a drawer of its own.
 * A pressed row sets `shown`, which makes the matching drawer visible; the drawer keeps a pending
 * value and reports it on confirmation through `onChange`. The answers themselves belong to the
 * parent, which gets just the changed fields.
 */
import { useState } from 'react';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { TellReasonContext } from '@/_shared/design-system/components/TellReasonContext';
import { translate } from '@/app/core/translate';
import type { Allergen } from '@/services/model/records/air';
import { AllergicProfileType, catalogueTitle, levelTitle, type AllergyAnswers } from '../model/allergicProfile';
import { AllergenChoice } from './AllergenChoice';
import { AllergenLevels } from './AllergenLevels';
import { statusChoices } from './statusChoices';

/**
 * The keys do more than look up titles: they are also the rows' test ids and the values of `shown`
 * that open a drawer. A new key therefore needs both a row and a drawer below.
 */
const titles = {
  allergic_status: 'AP.ALLERGIC_PROFILE.YOU_ALLERGIC_QUESTION',
  allergic_choice: 'AP.ALLERGIC_PROFILE.QUESTION_2',
  allergic_level: 'AP.ALLERGIC_PROFILE.HOW_ALLERGIC_QUESTION',
};
type Asked = keyof typeof titles;

/**
 * Falls back to the title stored in the record if the catalogue gives none.
 */
const nameOf = (allergen: Allergen) => catalogueTitle(allergen) || allergen.title;
const withLevel = (allergen: Allergen) =>
  translate('GLOBALS.GENERAL.LABELLED', { label: nameOf(allergen), value: translate(levelTitle(allergen.val)) });

interface AllergyQuestionsProps {
  answers: AllergyAnswers;
  /**
   * Receives the changed fields only, so the parent has to merge them into its answers.
   */
  onChange: (changed: Partial<AllergyAnswers>) => void;
}

/** Three rows that open a drawer. Changes apply only when the drawer is confirmed. */
export function AllergyQuestions({ answers: { val, pollens }, onChange }: AllergyQuestionsProps) {
  // One value for three drawers and the popup, so two of them can't be open at once.
  // `'information'` stands for the popup, which has no row.
  const [shown, setShown] = useState<Asked | 'information'>();
  const close = () => setShown(undefined);
  // False while `val` is undefined as well. The level row needs a clear "yes" and at least one
  // pollen, whereas the allergen row is blocked just by a clear "no", so it can be opened before
  // the first question is answered.
  const isAllergic = val === AllergicProfileType.allergic;
  // With two pollens it gives both descriptions joined by a comma. An empty list joins to an empty
  // string, which is falsy and becomes the "not selected" text.
  const summary = (describe: (allergen: Allergen) => string) =>
    pollens.map(describe).join(', ') || translate('GLOBALS.GENERAL.NOT_SELECTED');

  const row = (asked: Asked) =>
    ({
      title: translate(titles[asked]),
      interactionType: 'navigation',
      onPress: () => setShown(asked),
      testID: asked,
    }) as const;
  const drawer = (asked: Asked) => ({ title: translate(titles[asked]), isVisible: shown === asked, onClose: close });
  // Shared by the allergen and the level drawer, as both edit the whole list. When an empty list
  // is confirmed, spreading `false` adds no key, so `val` is left as it was: clearing the
  // allergens doesn't turn "yes" into "no".
  const ofPollens = {
    value: pollens,
    // Whoever selects an allergen has answered the first question, too.
    onConfirm: (chosen: readonly Allergen[]) =>
      onChange({ pollens: chosen, ...(chosen.length > 0 && { val: AllergicProfileType.allergic }) }),
  };
  const sayYesFirst = translate('AP.ALLERGIC_PROFILE.SAY_YES_FIRST');

  return (
    <>
      <List.Item>
        <Item.Semantic
          {...row('allergic_status')}
          description={translate(isAllergic ? 'AP.ALLERGIC_PROFILE.YES_ALLERGIC' : 'AP.ALLERGIC_PROFILE.NO_ALLERGIC')}
        />
        <TellReasonContext value={() => setShown('information')}>
          <Item.Semantic
            {...row('allergic_choice')}
            description={summary(nameOf)}
            isEnabledByChildren={val !== AllergicProfileType.no_allergic}
            disabledReason={sayYesFirst}
          />
        </TellReasonContext>
        <Item.Semantic
          {...row('allergic_level')}
          description={summary(withLevel)}
          isEnabledByChildren={isAllergic && pollens.length > 0}
          disabledReason={isAllergic ? translate('AP.ALLERGIC_PROFILE.CHOOSE_FIRST') : sayYesFirst}
        />
      </List.Item>

      <ChoiceDrawer
        {...drawer('allergic_status')}
        choices={statusChoices()}
        value={val}
        onConfirm={(temp) => onChange({ val: temp })}
      />
      <OptionDrawer {...drawer('allergic_choice')} {...ofPollens}>
        {(pending, setPending) => <AllergenChoice chosen={pending ?? []} onChange={setPending} />}
      </OptionDrawer>
      <OptionDrawer {...drawer('allergic_level')} {...ofPollens}>
        {(pending, setPending) => (
          <AllergenLevels allergens={pending ?? []} titleOf={catalogueTitle} onChange={setPending} />
        )}
      </OptionDrawer>
      <Popup.Standard
        isVisible={shown === 'information'}
        contents={[{ title: translate('AP.ALLERGIC_PROFILE.NO_ALLERGY_SET'), description: sayYesFirst }]}
        primaryButton={{ label: translate('GLOBALS.GENERAL.GOT_IT'), onPress: close }}
        onCloseHandler={close}
      />
    </>
  );
}
