/*
 * Pages through the commands of a dashboard in a full-width carousel, under a loading container,
 * and reports the page that comes to rest. The tab index decides which command list a snapped
 * index is looked up in, and renderItem draws each page.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { LoaderContainer } from '../loader/LoaderContainer';
import { CarouselViewReanimated } from '../carousel/CarouselViewReanimated';

interface CarouselWashingDashboardContainerProps<Command> {
  /** 0 for the last commands, 1 for the favourites. */
  currentTabIndex: number;
  isLoading?: boolean;
  data: readonly Command[];
  renderItem: (page: { item: Command; index: number }) => ReactNode;
  filteredLastCommands?: readonly Command[];
  filteredFavoriteCommands?: readonly Command[];
  setSelectedCommand?: (command: Command | undefined) => void;
  onSnapToItem?: (index: number) => void;
  /** Of the whole carousel with its dots. */
  paginationContainerStyle?: StyleProp<ViewStyle>;
}

/** The programs of a laundry dashboard, side by side. The one in front is the one that will be started. */
export function CarouselWashingDashboardContainer<Command>(props: CarouselWashingDashboardContainerProps<Command>) {
  const { currentTabIndex, isLoading = false, data, renderItem, setSelectedCommand, onSnapToItem } = props;
  // One page is as wide as the window, so the width follows a rotation or a resized browser
  // window.
  const { width } = useWindowDimensions();
  // Index 0 takes the last commands, any other index the favourites. Only a missing list falls
  // back to data: an empty one is kept, and lookups in it give undefined.
  const commands = (currentTabIndex === 0 ? props.filteredLastCommands : props.filteredFavoriteCommands) ?? data;
  return (
    <LoaderContainer loading={isLoading}>
      <View style={props.paginationContainerStyle}>
        <CarouselViewReanimated
          paginated
          mode="parallax"
          modeConfig={{ parallaxScrollingScale: 0.9, parallaxScrollingOffset: 50 }}
          data={data}
          renderItem={renderItem}
          width={width}
          itemWidth={width}
          height={210}
          itemHeight={180}
          onSnapToItem={(index) => {
            // The caller hears of the new index before the selection changes.
            onSnapToItem?.(index);
            setSelectedCommand?.(commands[index]);
          }}
        />
      </View>
    </LoaderContainer>
  );
}
