/*
 * Renders one chip per door that the appliance has and reports a press as a new selection. It
 * keeps no state: the caller owns `sections` and must pass the updated value back.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Chips } from '@/_shared/design-system/components/input/Chips';
import { translate } from '@/app/core/translate';
import { doorSectionsOf, type SectionState } from './model/doorSections';

/** A chip for each of the appliance's doors, which includes it in the statistics or excludes it. */
export function getSectionButtons(
  count: number | undefined,
  sections: SectionState,
  maxWidth: number,
  setSections: (sections: SectionState) => void,
  ...doors: Parameters<typeof doorSectionsOf>
) {
  return (
    <Box flexDirection="row" gap={8} style={{ maxWidth }}>
      {doorSectionsOf(...doors).map((key) => {
        // A door without an entry counts as not selected.
        const selected = sections[key]?.selected ?? false;
        // An excluded door or an unknown count is shown as 0. A press copies the selection and
        // flips one entry, so the caller's object isn't changed.
        return (
          <Chips
            key={`${key}-section`}
            label={translate(`REF.STATISTICS.DOOR_OPEN_SECTION_${key}`, { count: (selected && count) || 0 })}
            isSelected={selected}
            onPress={() => setSections({ ...sections, [key]: { selected: !selected } })}
          />
        );
      })}
    </Box>
  );
}
