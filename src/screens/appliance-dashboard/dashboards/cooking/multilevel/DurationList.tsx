/*
 * Lists the dishes with their durations and lets one at a time be edited in a drawer that the rows
 * share. Pressing a row stores its position and opens the drawer; confirming passes that position
 * with the minutes to the parent. The parent owns the durations and hands the changed ones back
 * through the dishes.
 */
import { useState } from 'react';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { DurationPicker } from '../../ovens/options/DurationPicker';
import { convertMinutesToHHMM } from '../../ovens/options/model/convertMinutesToHHMM';
import { nearestIn, type Offer } from '@/appliances/model/offers';
import { shelfLabel, titleOf, type Dish } from './model/dishes';

interface DurationListProps {
  dishes: readonly Dish[];
  /** The durations that the program allows. */
  offer: Offer;
  /**
   * place is the index in dishes, not the dish's level, so the receiver has to store the minutes
   * by position.
   */
  onChange: (place: number, minutes: number) => void;
}

export function DurationList({ dishes, offer, onChange }: DurationListProps) {
  // Stays set when the drawer closes, so title and value still belong to the same dish while
  // isEditing is false.
  const [place, setPlace] = useState(0);
  const [isEditing, setIsEditing] = useState(false);
  // Undefined if dishes has no entry at place. The drawer then gets an empty title and looks for
  // the offer nearest to 0.
  const edited = dishes[place];

  return (
    <PageSection title={translate('OV.MULTI_LEVEL_FUNCTION.DURATION_TITLE')}>
      <Box paddingLeft={16}>
        <Typography variant="body_sm_regular">{translate('OV.COMMON.TAP_TO_EDIT')}</Typography>
      </Box>
      <List.Item>
        {dishes.map((dish, at) => (
          <Item.Semantic
            key={dish.level}
            title={`${translate('GLOBALS.GENERAL.DURATION')} - ${titleOf(dish)}`}
            description={translate(shelfLabel(at))}
            feedback={{ label: convertMinutesToHHMM(dish.duration) }}
            interactionType="navigation"
            onPress={() => {
              // React applies both updates in one render, so the drawer opens with the pressed
              // dish and not with the one edited before.
              setPlace(at);
              setIsEditing(true);
            }}
            testID={`duration-${dish.level}`}
          />
        ))}
      </List.Item>
      <OptionDrawer
        isVisible={isEditing}
        title={edited ? titleOf(edited) : ''}
        description={translate('OV.MULTI_LEVEL_FUNCTION.DURATION_DESC')}
        value={nearestIn(offer, edited?.duration ?? 0)}
        onConfirm={(minutes) => onChange(place, minutes)}
        onClose={() => setIsEditing(false)}
      >
        {(value, onTurn) => value !== undefined && <DurationPicker value={value} onChange={onTurn} range={offer} />}
      </OptionDrawer>
    </PageSection>
  );
}
