/*
 * Shows a bottom sheet with two steps: tiles to choose food from, then the suggested setting for
 * that choice. The question state decides which step is shown. Advice comes from the loaded table
 * if that covers the choice; otherwise a request goes out and its answer arrives through the
 * store. Confirming hands the setting and the food to the callbacks in the props.
 */
import { useState } from 'react';
import { toggled } from '@/_shared/blocks/choices/model/Choice';
import { Box } from '@/_shared/design-system/components/Box';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { FoodCategory } from '@/services/model/records/foodRecords';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import type { useTarNixConfirm } from '../zones/useTarNixConfirm';
import { FoodCategoryTile } from './FoodCategoryTile';
import { adviceOfService, adviceOfTable, advisable } from './model/advice';
import { TarNixPlusSuggested } from './TarNixPlusSuggested';

type Props = ReturnType<typeof useTarNixConfirm> & { isVisible: boolean };

/** Asks which food will be stored in the TarNix room, and suggests a setting. */
export function DrawerVisualZone(props: Props) {
  const { isVisible, closeAction, foodCategories, temperatureMatrix, hasTarNixPro } = props;
  const answer = useAppSelector(refrigeratorSlice.selectors.getVisualTarNixProSuggestions);
  const isAsking = useLoader('tarNixSuggestionsLoading');
  const [ids, setIds] = useState<readonly FoodCategory['id'][]>([]);
  // If the request fails, the store still has the previous response, which is about other food.
  const [question, setQuestion] = useState<{ formerAnswer: typeof answer }>();

  // Any choice of up to two for a room without the pro variant is answered by the table. A third
  // category is possible only for the pro room and needs the service.
  const most = hasTarNixPro ? 3 : 2;
  const offered = advisable(foodCategories, temperatureMatrix);
  // An id that is no longer offered becomes an empty list, which flatMap drops: of two ids with
  // one still offered, one category remains.
  const chosen = ids.flatMap((id) => offered.find((category) => category.id === id) ?? []);
  const listed = adviceOfTable(chosen, props);
  // The comparison is by identity. The epic stores a new object for each response, so even an
  // answer with equal contents counts as new, while a failed request leaves the same object and
  // therefore no advice.
  const advice = listed ?? (answer && answer !== question?.formerAnswer ? adviceOfService(chosen, answer) : undefined);

  // Also serves as the retry. The answer in the store is noted before the request goes out, so
  // that only a later one is accepted. Setting the question opens the second step even if the
  // table already has the advice.
  function ask() {
    setQuestion({ formerAnswer: answer });
    if (!listed) props.retrieveVisualTarNixProSuggestions(ids);
  }

  function confirm() {
    // The button can still be pressed while the drawer slides out.
    if (!isVisible || !advice) return;
    // Advice for a pro room has no mode, and advice for another room has no temperature, so one of
    // these two calls passes undefined. Only the food that may stay is confirmed, without the food
    // to move.
    props.setTargetModeVisualTarNixPlus(advice.mode);
    props.setTargetTempVisualTarNixPro(advice.celsius);
    props.confirmActionTarNix(advice.inside.map(({ id }) => id));
  }

  const sheet = { isVisible, onClose: closeAction, title: translate('REF.VISUAL_TAR_NIX.TITLE').toLocaleUpperCase() };
  // Without advice there is no confirm button, only the loading or failed status. Going back
  // clears the question but keeps the ids, so the tiles are still selected.
  if (question) {
    return (
      <BottomSheet.Standard
        {...sheet}
        primaryButton={
          advice && { label: translate('REF.VISUAL_TAR_NIX.SET'), onPress: confirm, testID: 'confirm-option' }
        }
        secondaryButton={{ label: translate('REF.VISUAL_TAR_NIX.CHANGE'), onPress: () => setQuestion(undefined) }}
      >
        {advice ? (
          <TarNixPlusSuggested advice={advice} />
        ) : (
          <PageStatus status={isAsking ? 'loading' : 'failed'} onRetry={ask} />
        )}
      </BottomSheet.Standard>
    );
  }

  const next = {
    label: translate('REF.VISUAL_TAR_NIX.SUGGEST'),
    isDisabled: chosen.length === 0,
    disabledReason: translate('BLOCKS.DRAWER.CHOOSE_FIRST'),
    onPress: ask,
    testID: 'suggest',
  };
  // A full choice blocks just the tiles that aren't selected. With a limit of 2 and two chosen,
  // either can still be deselected to make room.
  const isFull = chosen.length >= most;
  return (
    <BottomSheet.Standard
      {...sheet}
      description={translate('REF.VISUAL_TAR_NIX.DESCRIPTION', { most })}
      primaryButton={offered.length > 0 ? next : undefined}
    >
      {offered.length === 0 && (
        <PageStatus status={props.isLoadingFood ? 'loading' : 'failed'} onRetry={props.loadFood} />
      )}
      <Box flexDirection="row" flexWrap="wrap">
        {offered.map(({ id, name }) => (
          <FoodCategoryTile
            key={id}
            name={name}
            isSelected={ids.includes(id)}
            disabledReason={isFull && !ids.includes(id) ? translate('REF.VISUAL_TAR_NIX.NO_MORE', { most }) : undefined}
            onPress={() => setIds(toggled(ids, id))}
          />
        ))}
      </Box>
    </BottomSheet.Standard>
  );
}
