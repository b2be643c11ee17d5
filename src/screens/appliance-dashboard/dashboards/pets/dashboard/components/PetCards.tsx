/*
 * Shows pets in a grid of cards, or two placeholders as long as `pets` is undefined. Pressing a
 * pet's card dispatches `openPet` with its ID.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { CardGrid } from '@/_shared/design-system/components/layout/CardGrid';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { SkeletonLine } from '@/_shared/design-system/components/layout/SkeletonLine';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch } from '@/app/core/hooks';
import type { StoredPet } from '../../model/getPetDataFromApiResult';
import { openPet } from '../../components/openPet';
import { ProgressBarImage } from '../../components/ProgressBarImage';
import { getPetTextAndIcon } from '../../model/petLooks';

/**
 * Shared by the real cards and the placeholders, so that the grid moves little when one replaces
 * the other. `minHeight` instead of a fixed height lets a card grow with a name on two lines. `as
 * const` keeps literal types such as 'row', which a plain object would widen to `string`.
 */
const frame = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  padding: 12,
  minHeight: 84,
  borderRadius: 16,
} as const;

function PetCard({ pet }: { pet: StoredPet }) {
  const dispatch = useAppDispatch();
  return (
    <CardFrame {...frame} onPress={() => dispatch(openPet(pet.petId))} testID={`pet-${pet.name}`}>
      <ProgressBarImage pet={pet} />
      <Box flex={1} gap={2}>
        <Typography variant="body_md_bold" numberOfLines={2}>
          {pet.name}
        </Typography>
        <Typography variant="body_sm_regular">{getPetTextAndIcon(pet.type).text}</Typography>
      </Box>
    </CardFrame>
  );
}

/**
 * Used only if `pets` is undefined: `??` keeps an empty array, which gives an empty grid and no
 * placeholders. The block's radius is half its size, 52 / 2 = 26, which makes it a circle.
 */
const PetCardSkeleton = () => (
  <CardFrame {...frame}>
    <SkeletonBlock width={52} height={52} borderRadius={26} />
    <Box flex={1} gap={2}>
      <SkeletonLine width="90%" height={16} />
      <SkeletonLine width="50%" height={12} />
    </Box>
  </CardFrame>
);

/** Without `pets` it's a loading skeleton. */
export const PetCards = ({ pets }: { pets?: readonly StoredPet[] }) => (
  <CardGrid>
    {pets?.map((pet) => <PetCard key={pet.petId} pet={pet} />) ??
      [1, 2].map((place) => <PetCardSkeleton key={place} />)}
  </CardGrid>
);
