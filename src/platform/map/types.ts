import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import type { MapPoint, MapRegion } from '../../reference/places/geo';

/** The commands of a map, through its `ref`. After each of them, north is up. */
export interface MapCommands {
  /** Shows the whole region. `duration` is 500 ms by default; with 0 the map jumps. */
  animateToRegion(region: MapRegion, duration?: number): void;
  /** Shows all the points, `padding` pixels inside the edges. */
  fitToPoints(points: readonly MapPoint[], options?: { padding?: number }): void;
}

export interface MapProps {
  ref?: Ref<MapCommands>;
  /** Read once, when the map is created; later moves go through the commands. */
  initialRegion: MapRegion;
  style?: StyleProp<ViewStyle>;
  /** The address of the base map's style. By default the one given to `setMapStyle`. */
  styleUrl?: string;
  /** If false, touch, wheel and keys don't move the camera. Presses and commands still work. */
  isMovable?: boolean;
  /** The user can turn it with two fingers, if it is movable. */
  isRotatable?: boolean;
  /** For a map with round corners or over another map or video: Android then has to draw it as an ordinary view. */
  isClipped?: boolean;
  showsScale?: boolean;
  showsCompass?: boolean;
  /** Called when the map can show layers and accept commands. */
  onReady?: () => void;
  /** Called for a press that no marker, shape or mark has handled. */
  onPress?: (point: MapPoint) => void;
  /** Called when the user begins to move, zoom or turn the map. */
  onDrag?: () => void;
  /** Called many times a second while the camera moves. */
  onRegionChange?: (region: MapRegion) => void;
  /**
   * Called once for the initial region, and once at the end of every move, by the user or by a command, even if the
   * camera was already there. Not called for a move that another one interrupts.
   */
  onRegionChangeComplete?: (region: MapRegion) => void;
  /** If true, a finger draws instead of moving the map, and `onDraw` gets the line. */
  isDrawMode?: boolean;
  /**
   * Gets all points of the line so far, in drawing order. `isDone` is true when the finger is lifted; after a tap there
   * are no points. The screen has to draw the line itself, with the overlays of the kit.
   */
  onDraw?: (points: MapPoint[], isDone: boolean) => void;
  children?: ReactNode;
}

/** A React view on the map. Only for a few places: use a `MarkLayer` for thousands. */
export interface MapMarkerProps {
  point: MapPoint;
  /** The part of the view that is at the point. */
  anchor?: 'bottom' | 'center';
  /** The name that a screen reader says. */
  label?: string;
  onPress?: () => void;
  /** If false, a press also counts as a press on the map. */
  stopsPress?: boolean;
  children: ReactNode;
}

/** A mark with a `dot` besides its image or text is reduced to the dot where marks of a higher rank take the room. */
type MarkLook =
  /** One of the layer's `images`, with its lower edge at the point. */
  | { image: string; dot?: string }
  /** A speech bubble with a text of one or more lines. Its tip is at the point. The text is white by default. */
  | { text: string; color: string; textColor?: string; dot?: string }
  /** The colour of a small disc with a white border. */
  | { dot: string };

export interface MapMark {
  id: number | string;
  point: MapPoint;
  look: MarkLook;
  /** Marks of a higher rank are drawn over the others. 0 by default. */
  rank?: number;
}

/** Any number of marks, drawn by the map itself. */
export interface MarkLayerProps {
  marks: readonly MapMark[];
  /** The pictures of the marks, by name. */
  images?: Readonly<Record<string, ImageSourcePropType>>;
  onPress?: (id: MapMark['id']) => void;
}

export interface MapShape {
  id: number | string;
  points: readonly MapPoint[];
  /** The outlines of holes in an area. */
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
