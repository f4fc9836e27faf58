import type { Feature, Position } from 'geojson';
import { insidePolygon } from '../../../server/places/geometry';
import type { View } from '../runtime/fabric';
import type { Frame, Point } from '../runtime/layout';
import type { Runtime } from '../runtime/runtime';
import { cameraOf } from './mapCamera';
import { evaluate, layersOf } from './mapLayers';
import { partsOf } from './mapStyle';

type Layer = ReturnType<typeof layersOf>[number];

/** The sizes of the images are unknown here. Each is treated as a pin above its point, or as a bubble with its text. */
const PIN = 40;
const LETTER = 5;
/** The distance from a press within which a source with an `onPress` finds its features. */
const HITBOX = 22;
const RADIANS = Math.PI / 180;

const around = ({ x, y }: Point, reach: number): Frame => ({
  x: x - reach,
  y: y - reach,
  width: 2 * reach,
  height: 2 * reach,
});

const overlap = (a: Frame, b: Frame) =>
  a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;

/** The SDK checks each ring separately, so a hole counts as inside. */
const encloses = (rings: Point[][], { x, y }: Point) =>
  rings.some((ring) =>
    insidePolygon(
      [x, y],
      ring.map((corner) => [corner.x, corner.y]),
    ),
  );

/** Mixes the items in the same way in every run, so that nothing can rely on the order of the data or the distance. */
const inNoOrder = <Item>(items: Item[]) =>
  items
    .map((item, index) => ({ item, key: Math.sin(index + items.length) }))
    .sort((a, b) => a.key - b.key)
    .map(({ item }) => item);

/** The content of a map at one moment, in dp from its upper left corner. */
export class MapPicture {
  readonly layers: Layer[];
  /** The pins, bubbles and dots that are drawn, each with the box in which a query finds it. */
  readonly marks: { layer: Layer; feature: Feature; foot: Point; box: Frame }[] = [];
  private readonly camera;
  readonly frame: Frame;

  constructor(
    private readonly runtime: Runtime,
    private readonly map: View,
  ) {
    this.camera = cameraOf(runtime, map.tag).position;
    this.frame = runtime.fabric.layout.frameOf(map);
    this.layers = layersOf(runtime, map);
    for (const layer of this.layers.toReversed()) this.place(layer);
  }

  /** The marks whose centre, returned as `head`, is within the map's edges. */
  marksInSight(type: 'symbol' | 'circle') {
    return this.marks
      .filter(({ layer }) => layer.type === type)
      .map((mark) => ({ ...mark, head: { x: mark.foot.x, y: mark.box.y + mark.box.height / 2 } }))
      .filter(({ head }) => overlap(around(head, 0), { ...this.frame, x: 0, y: 0 }));
  }

  /** The boxes of the view markers. */
  get markers() {
    return partsOf(this.map, 'MLRNMarkerView').map((view) => {
      const { width, height } = this.runtime.fabric.layout.frameOf(view.children[0]);
      const foot = this.project(view.props.lngLat as Position);
      const anchor = view.props.anchor as Point;
      return { view, box: { x: foot.x - anchor.x * width, y: foot.y - anchor.y * height, width, height } };
    });
  }

  project([longitude, latitude]: Position): Point {
    const { east, south } = this.onWorld(longitude, latitude);
    const middle = this.onWorld(this.camera.longitude, this.camera.latitude);
    const turn = Math.atan2(south - middle.south, east - middle.east) - this.camera.bearing * RADIANS;
    const distance = Math.hypot(east - middle.east, south - middle.south);
    return {
      x: this.frame.width / 2 + distance * Math.cos(turn),
      y: this.frame.height / 2 + distance * Math.sin(turn),
    };
  }

  unproject({ x, y }: Point): Position {
    const [right, down] = [x - this.frame.width / 2, y - this.frame.height / 2];
    const turn = Math.atan2(down, right) + this.camera.bearing * RADIANS;
    const middle = this.onWorld(this.camera.longitude, this.camera.latitude);
    const east = middle.east + Math.hypot(right, down) * Math.cos(turn);
    const south = middle.south + Math.hypot(right, down) * Math.sin(turn);
    return [east / this.radius / RADIANS, Math.atan(Math.sinh(-south / this.radius)) / RADIANS];
  }

  /** The features of the layers with these ids that are drawn in a box. */
  query(box: Frame, ids: string[]): Feature[] {
    const found = this.layers
      .filter(({ id }) => !ids.length || ids.includes(id))
      .flatMap((layer) => [
        ...this.marks.filter((mark) => mark.layer === layer && overlap(mark.box, box)).map(({ feature }) => feature),
        ...layer.features.filter((feature) => this.shapeMeets(feature, layer, box)),
      ]);
    return inNoOrder(found);
  }

  /** Like `MLRNMapView.onMapClick`: the press goes to a marker, else to the topmost source near it, else to the map. */
  press(finger: Point) {
    const { fabric } = this.runtime;
    const event = { lngLat: this.unproject(finger), point: [finger.x, finger.y] };
    const marker = this.markers.find(({ box }) => overlap(box, around(finger, 0)));
    if (marker) return fabric.send(marker.view, 'Press', event);
    for (const { source } of this.layers.toReversed().filter(({ source }) => source.props.hasOnPress)) {
      const ids = source.children.map(({ props }) => String(props.id));
      const features = this.query(around(finger, HITBOX), ids);
      if (features.length) return fabric.send(source, 'Press', { ...event, features });
    }
    fabric.send(this.map, 'Press', event);
  }

  /** The radius of the globe, in dp. */
  private get radius() {
    return (512 * 2 ** this.camera.zoom) / (2 * Math.PI);
  }

  private onWorld(longitude: number, latitude: number) {
    return { east: this.radius * longitude * RADIANS, south: -this.radius * Math.asinh(Math.tan(latitude * RADIANS)) };
  }

  /** Symbols are placed from the top layer down, in the order of their source. One that would overlap is not drawn. */
  private place(layer: Layer) {
    const value = (name: string, feature: Feature) => evaluate(layer.style[name], feature, this.camera.zoom);
    for (const feature of layer.features) {
      if (feature.geometry.type !== 'Point') continue;
      const foot = this.project(feature.geometry.coordinates);
      if (layer.type === 'circle') {
        this.marks.push({ layer, feature, foot, box: around(foot, Number(value('circleRadius', feature))) });
        continue;
      }
      const [padding] = (layer.style.iconPadding as number[] | undefined) ?? [2];
      const width = PIN + LETTER * String(value('textField', feature) ?? '').length + 2 * padding;
      const box = { x: foot.x - width / 2, y: foot.y - PIN - padding, width, height: PIN + 2 * padding };
      const isInTheWay = (mark: (typeof this.marks)[number]) =>
        mark.layer.type === 'symbol' && !mark.layer.style.iconIgnorePlacement && overlap(mark.box, box);
      if (layer.style.iconAllowOverlap || !this.marks.some(isInTheWay)) this.marks.push({ layer, feature, foot, box });
    }
  }

  /** An estimate: whether the box has a corner of the shape or, for an area, the shape has a corner of the box. */
  private shapeMeets({ geometry }: Feature, { type }: Layer, box: Frame) {
    if (geometry.type !== 'Polygon' && geometry.type !== 'LineString') return false;
    const paths = geometry.type === 'Polygon' ? geometry.coordinates : [geometry.coordinates];
    const rings = paths.map((path) => path.map((place) => this.project(place)));
    const corners = [0, box.width].flatMap((x) => [0, box.height].map((y) => ({ x: box.x + x, y: box.y + y })));
    const holdsCorner = type === 'fill' && corners.some((corner) => encloses(rings, corner));
    return holdsCorner || rings.flat().some((point) => overlap(around(point, 0), box));
  }
}

/** The methods of the map's module that read what the map shows. */
export function pictureQueries(runtime: Runtime) {
  const pictureOf = (tag: number) => new MapPicture(runtime, runtime.fabric.views.find((view) => view.tag === tag)!);
  return {
    async project(tag: number, lngLat: Position) {
      const { x, y } = pictureOf(tag).project(lngLat);
      return [x, y];
    },
    queryRenderedFeaturesWithPoint: async (tag: number, [x, y]: number[], layers: string[]) =>
      pictureOf(tag).query(around({ x, y }, 0), layers),
    queryRenderedFeaturesWithBounds: async (tag: number, [[x, y], [right, bottom]]: number[][], layers: string[]) =>
      pictureOf(tag).query({ x, y, width: right - x, height: bottom - y }, layers),
  };
}
