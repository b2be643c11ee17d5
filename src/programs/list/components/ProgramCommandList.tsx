/*
 * Lists stored commands as rows that can be opened with a press and started with a swipe. Each row
 * takes its texts from the program name in the command, and favourites can replace the title with
 * their own name. The swipe goes to useDirectStart unless the caller passes a handler that takes
 * its place.
 */
import { FlatList } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { useDirectStart } from '../hooks/useDirectStart';
import { CycleListItem } from './CycleListItem';

export type CommandItem = FavoriteCommand & { isFavorite?: boolean };

interface ProgramCommandListProps {
  items: readonly CommandItem[];
  /**
   * Marks all rows as favourites, whatever their own isFavorite says.
   */
  showsFavorites?: boolean;
  onOpen: (item: CommandItem) => void;
  /** If given, a swipe calls this instead of starting the program. */
  onNotAllowed?: (item: CommandItem) => void;
}

/** Programs or favourites that a swipe starts with their stored values. */
export function ProgramCommandList({ items, showsFavorites = false, onOpen, onNotAllowed }: ProgramCommandListProps) {
  const start = useDirectStart();
  // Items without an id get a key from name and position, so the same program at places 0 and 3
  // still has two different keys.
  return (
    <FlatList
      data={items}
      keyExtractor={({ id, command }, place) => id ?? `${command?.programName} ${place}`}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ gap: 10, paddingBottom: 40 }}
      renderItem={({ item }) => {
        // An item may come without a command. The name then falls back to an empty text instead of
        // failing.
        const { programName = '' } = item.command ?? {};
        const isFavorite = showsFavorites || !!item.isFavorite;
        // Not every program has a description of its own. If the check finds no translation for
        // this key, the subtitle repeats the program's name.
        const description = `${programName}_DESCRIPTION`;
        return (
          <CycleListItem
            item={item}
            text={(isFavorite && item.favouriteName) || translate(programName)}
            subtitle={translate(checkTranslationAccuracy(description) ? description : programName)}
            leftIconSvg={
              isFavorite && <IconMonochrome name="icon.common.favorite-fill" colorKey="kuv_sem_color_accent_primary" />
            }
            titleContainerStyle={{ minHeight: 26 }}
            alignItemListVokra
            onPress={onOpen}
            action={onNotAllowed ?? (() => start(item, isFavorite))}
          />
        );
      }}
    />
  );
}
