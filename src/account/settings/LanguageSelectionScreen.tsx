/*
 * Lets the person pick a language from a fetched list and apply it with a button. Tapping a row
 * changes local state alone; the button dispatches storeLocalLanguage, and the store then tells
 * through isChangingLanguage and userLocalLanguage how that went. No failure event arrives here:
 * it's derived by comparing the language asked for with the one in use after the change has ended.
 */
import { useEffect, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { Notice } from '@/account/components/Notice';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useAfter } from '@/app/core/useAfter';
import { HttpService } from '@/services/HttpService';
import { utilsSlice } from '@/services/state/utilsSlice';

const { actions, selectors } = utilsSlice;

/** The languages of the app. The first is the phone's own, which the app follows until another is chosen. */
export function LanguageSelectionScreen() {
  const dispatch = useAppDispatch();
  // Entries without a code are left out, since the code is what is compared below and dispatched.
  const languages = useAppSelector(selectors.getLanguagesList).filter(({ code }) => code);
  const isChanging = useAppSelector(selectors.isChangingLanguage);
  // While the store holds no language, the one HttpService reports counts as the present one.
  const present = useAppSelector(selectors.userLocalLanguage) ?? HttpService.getInstance().getLocalLanguage();
  const isLoading = useLoader('fetchLanguagesList');
  const [hasAsked, setHasAsked] = useState(false);
  const [chosen, setChosen] = useState<string>();
  const [applied, setApplied] = useState<string>();

  const load = () => dispatch(actions.fetchLanguagesList());
  useEffect(() => void dispatch(actions.fetchLanguagesList()), [dispatch]);
  // Deferred until the loader has been switched on.
  useAfter(0, () => setHasAsked(true));

  // Matters while the list is empty. Without hasAsked, the first render, before the loader is on,
  // would show a failure.
  const missing = isLoading || !hasAsked ? 'loading' : 'failed';
  const selected = chosen ?? present;
  // With 'de' applied over 'en', this is false while the change runs; afterwards it's true if 'en'
  // is still present, and false if 'de' is.
  const hasFailed = applied !== undefined && !isChanging && present !== applied;
  const choose = (code: string) => {
    // Forgetting the last attempt removes the failure notice as soon as another row is tapped.
    setApplied(undefined);
    setChosen(code);
  };
  return (
    <PageFrame
      title={translate('GENERAL_SETTINGS.LANGUAGE.TITLE')}
      status={languages.length > 0 ? undefined : missing}
      onRetry={load}
      buttons={{
        buttonPrimary: {
          variant: 'primaryBrand',
          label: translate('GENERAL_SETTINGS.LANGUAGE.APPLY'),
          isDisabled: selected === present,
          isLoading: isChanging,
          onPress() {
            setApplied(selected);
            dispatch(actions.storeLocalLanguage({ lang: selected }));
          },
          testID: 'apply-language',
        },
      }}
    >
      {hasFailed && <Notice text={translate('GENERAL_SETTINGS.LANGUAGE.FAILED')} />}
      <Box accessibilityRole="radiogroup" gap={8}>
        {languages.map(({ id, name, code }) => (
          <Item.Select
            key={id ?? code}
            title={id === 'system' ? translate('GENERAL_SETTINGS.LANGUAGE.SYSTEM') : name}
            isSelected={code === selected}
            isDisabled={isChanging}
            onPress={() => choose(code)}
          />
        ))}
      </Box>
    </PageFrame>
  );
}
