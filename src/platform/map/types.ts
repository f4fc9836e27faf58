import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import type { MapPoint, MapRegion } from '../../reference/places/geo';

/** The commands of a map, reached through its `ref`. Each leaves north up. */
export interface MapCommands {
  /** Shows the whole region. Over 500 ms unless told otherwise; 0 jumps. */
  animateToRegion(region: MapRegion, duration?: number): void;
  /** Shows all the points, `padding` pixels inside the edges. */
  fitToPoints(points: readonly MapPoint[], options?: { padding?: number; isAnimated?: boolean }): void;
}

export interface MapProps {
  ref?: Ref<MapCommands>;
  /** Read once, when the map is created; later moves go through the commands. */
  initialRegion: MapRegion;
  style?: StyleProp<ViewStyle>;
  /** The address of the base map's style. By default the one given to `setMapStyle`. */
  styleUrl?: string;
  /** False: fingers, wheel and keys leave the camera alone; presses and commands still work. */
  isMovable?: boolean;
  /** Two fingers turn it, as long as it is movable. */
  isRotatable?: boolean;
  /** Its parent cuts its corners, or it lies over another live picture: Android then draws it as an ordinary view. */
  isClipped?: boolean;
  showsScale?: boolean;
  showsCompass?: boolean;
  /** The map can be drawn on and commanded. */
  onReady?: () => void;
  /** A press that no marker, shape or mark has stopped. */
  onPress?: (point: MapPoint) => void;
  /** The user begins to move, zoom or turn the map. */
  onDrag?: () => void;
  /** While the camera moves, many times a second. */
  onRegionChange?: (region: MapRegion) => void;
  /**
   * Once for the first placement, and once for every move that comes to rest, whoever made it; a command to go where
   * the camera already is counts as a move. A move that another one interrupts never comes to rest.
   */
  onRegionChangeComplete?: (region: MapRegion) => void;
  /** With this on, a finger draws in place of moving the map, and `onDraw` follows it. */
  isDrawMode?: boolean;
  /**
   * All points of the stroke so far, in drawing order; `isDone` when the finger is lifted (a tap ends a stroke without
   * points). The screen draws the stroke itself, with the overlays of the kit.
   */
  onDraw?: (points: MapPoint[], isDone: boolean) => void;
  children?: ReactNode;
}

/** A real view on the map. For a few places only: thousands belong in a `MarkLayer`. */
export interface MapMarkerProps {
  point: MapPoint;
  /** Which part of the view stands on the point. */
  anchor?: 'bottom' | 'center';
  /** The name that a screen reader says. */
  label?: string;
  onPress?: () => void;
  /** False: a press is a press on the map underneath, too. */
  stopsPress?: boolean;
  children: ReactNode;
}

/** A mark with a `dot` beside its other look gives way to marks of a higher rank: without room it is the dot alone. */
type MarkLook =
  /** One of the layer's `images`, standing on the point with its lower edge. */
  | { image: string; dot?: string }
  /** A speech bubble with a text of one or more lines, its tip on the point. White on `color`, unless told otherwise. */
  | { text: string; color: string; textColor?: string; dot?: string }
  /** The colour of a small disc with a white border. */
  | { dot: string };

export interface MapMark {
  id: number | string;
  point: MapPoint;
  look: MarkLook;
  /** Marks of a higher rank lie over the others. 0 by default. */
  rank?: number;
}

/** Any number of marks, drawn by the map itself. */
export interface MarkLayerProps {
  marks: readonly MapMark[];
  /** The pictures that the marks name. */
  images?: Readonly<Record<string, ImageSourcePropType>>;
  onPress?: (id: MapMark['id']) => void;
}

export interface MapShape {
  id: number | string;
  points: readonly MapPoint[];
  /** What is cut out of an area. */
  holes?: readonly (readonly MapPoint[])[];
  /** A filled, closed outline by default; an open line with 'line'. */
  kind?: 'area' | 'line';
  strokeColor: string;
  strokeWidth?: number;
  fillColor?: string;
}

/** Any number of areas and lines, drawn by the map itself, under all marks and markers. */
export interface ShapeLayerProps {
  shapes: readonly MapShape[];
  onPress?: (id: MapShape['id']) => void;
}
