import { useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import MapView, { Marker } from 'react-native-maps';
import { Path, Svg } from 'react-native-svg';
import { MARGIN, PIN, type PlacesMapProps } from './types';

/** Without an API key, the map crashes the app on Android. */
const HAS_MAP = Platform.OS !== 'android' || !!process.env.EXPO_PUBLIC_ANDROID_MAPS_KEY;
const DEGREES = 0.04;
/** The room of each marker, also of a selected one: on iPhones a marker grows, but never shrinks again. */
const ROOM = { width: 42, height: 45 };
/** An iPhone would put the middle of the marker on its place, not the tip. */
const TIP = { x: 0, y: -ROOM.height / 2 };

/** A map with markers, as large as its container. */
export function PlacesMap({ center, markers, onPressMarker, coveredBelow = 0 }: PlacesMapProps) {
  const map = useRef<MapView>(null);
  if (!HAS_MAP) return null;
  const showAll = () =>
    map.current?.fitToCoordinates([center, ...markers.map(({ coordinate }) => coordinate)], {
      edgePadding: { top: MARGIN, left: MARGIN, right: MARGIN, bottom: MARGIN + coveredBelow },
      animated: false,
    });
  return (
    <MapView
      ref={map}
      style={StyleSheet.absoluteFill}
      initialRegion={{ ...center, latitudeDelta: DEGREES, longitudeDelta: DEGREES }}
      onMapReady={markers.length > 0 ? showAll : undefined}
      showsUserLocation
    >
      {markers.map(({ id, title, coordinate, width, height, color }) => (
        <Marker
          key={id}
          coordinate={coordinate}
          centerOffset={TIP}
          accessibilityLabel={title}
          onPress={() => onPressMarker(id)}
        >
          <View collapsable={false} style={styles.room}>
            <Svg width={width} height={height} viewBox="0 0 24 24">
              <Path d={PIN} fill={color} fillRule="evenodd" stroke="#FFF" />
            </Svg>
          </View>
        </Marker>
      ))}
    </MapView>
  );
}

const styles = StyleSheet.create({ room: { ...ROOM, alignItems: 'center', justifyContent: 'flex-end' } });
