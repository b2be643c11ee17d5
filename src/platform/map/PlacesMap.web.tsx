/*
 * Draws the places with Leaflet, in two effects that depend on each other. The first opens the map
 * in the container once it's mounted, and puts it into the state; this renders again and lets the
 * second add the pins. From then on a new list of markers only replaces the pins, while the map
 * keeps the zoom and place that the person has chosen. Tiles are drawn if their address is
 * configured, otherwise rings of known radius.
 */
import {
  circle,
  circleMarker,
  control,
  divIcon,
  latLngBounds,
  layerGroup,
  map,
  marker,
  tileLayer,
  type Map,
} from 'leaflet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Position } from '../location/types';
import { MARGIN, PIN, type MapMarker, type PlacesMapProps } from './types';

/** The URL template of the map tiles, such as "https://tiles.example/{z}/{x}/{y}.png", and the required attribution. */
const TILES = process.env.EXPO_PUBLIC_MAP_TILES;
const ATTRIBUTION = process.env.EXPO_PUBLIC_MAP_ATTRIBUTION;
/** Without tiles, rings around the person show the distances. */
const RINGS_M = [500, 1000, 1500, 2000, 3000];

/** The used part of the library's style sheet. Importing all of it would add it to the app's first page. */
const STYLE = `
.leaflet-container { overflow: hidden; touch-action: none; background: #E4EEF0; font: 12px sans-serif; z-index: 0 }
.leaflet-pane, .leaflet-pane > svg, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon {
  position: absolute; top: 0; left: 0; user-select: none }
.leaflet-tile-pane { z-index: 1 } .leaflet-overlay-pane { z-index: 2; pointer-events: none }
.leaflet-marker-pane { z-index: 3 } .leaflet-marker-icon { cursor: pointer }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-top { position: absolute; top: 8px; z-index: 4 } .leaflet-left { left: 16px } .leaflet-right { right: 16px }
.leaflet-control-scale-line {
  border: 2px solid #313131; border-top: 0; padding: 2px 4px; box-sizing: border-box; white-space: nowrap }`;

const pointOf = ({ latitude, longitude }: Position) => ({ lat: latitude, lng: longitude });

/**
 * The anchor is the middle of the lower edge, where the pin has its tip: an icon of 28 x 30 is
 * anchored at [14, 30]. The empty class name replaces the library's default one, which its own
 * style sheet would draw as a white box.
 */
const iconOf = ({ width, height, color }: MapMarker) =>
  divIcon({
    className: '',
    iconSize: [width, height],
    iconAnchor: [width / 2, height],
    html: `<svg width="100%" height="100%" viewBox="0 0 24 24"><path d="${PIN}" fill="${color}" fill-rule="evenodd" stroke="#FFF"/></svg>`,
  });

function open(element: HTMLElement, { center, markers, coveredBelow = 0 }: PlacesMapProps) {
  const here = pointOf(center);
  const view = map(element, {
    zoomControl: false,
    attributionControl: false,
    zoomAnimation: false,
    zoomSnap: 0.25,
    maxZoom: 18,
  });
  // Has to come before the layers, which need a map with a centre and zoom to be drawn. With 200
  // points covered below, the bottom padding is 48 + 200 = 248, so no pin starts out behind the
  // covering element. Without markers the bounds are a single point, which would fit at any zoom;
  // the limit of 16 keeps some surroundings in view.
  view.fitBounds(latLngBounds([here, ...markers.map(({ coordinate }) => pointOf(coordinate))]), {
    paddingTopLeft: [MARGIN, MARGIN * 2],
    paddingBottomRight: [MARGIN, MARGIN + coveredBelow],
    maxZoom: 16,
  });
  control.scale({ position: 'topleft', imperial: false }).addTo(view);
  if (TILES) {
    control.attribution({ position: 'topright', prefix: false }).addTo(view);
    tileLayer(TILES, { attribution: ATTRIBUTION }).addTo(view);
  } else for (const radius of RINGS_M) circle(here, { radius, color: '#B9D0D6', weight: 1, fill: false }).addTo(view);
  circleMarker(here, { radius: 8, color: '#FFF', fillColor: '#258BB7', fillOpacity: 1 }).addTo(view);
  return view;
}

/** A map with markers, as large as its container. */
export function PlacesMap(props: PlacesMapProps) {
  const { markers } = props;
  const element = useRef<HTMLDivElement>(null);
  const [view, setView] = useState<Map>();
  // Effect events see the latest props without being dependencies. So a new callback or centre
  // from the parent neither opens the map again nor rebuilds the pins, and a click still reaches
  // the current callback.
  const openIn = useEffectEvent((container: HTMLElement) => open(container, props));
  const press = useEffectEvent(props.onPressMarker);

  useEffect(() => {
    if (!element.current) return undefined;
    const opened = openIn(element.current);
    setView(opened);
    // Leaflet refuses to open a second map in a container that is still in use, so the old one has
    // to be removed before the effect can run again.
    return () => void opened.remove();
  }, []);

  // Runs again for each new array, even one with equal content, and then takes all pins off the
  // map and builds them anew.
  useEffect(() => {
    if (!view) return undefined;
    const pins = markers.map((each) =>
      marker(pointOf(each.coordinate), { icon: iconOf(each), title: each.title }).on('click', () => press(each.id)),
    );
    const layer = layerGroup(pins).addTo(view);
    // A pin has no element until its layer is on the map, so the labels can only be set after
    // that.
    for (const pin of pins) pin.getElement()?.setAttribute('aria-label', pin.options.title ?? '');
    return () => void layer.remove();
  }, [view, markers]);

  return (
    <>
      <style>{STYLE}</style>
      <div ref={element} style={{ position: 'absolute', inset: 0 }} />
    </>
  );
}
