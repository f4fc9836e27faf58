import type { Map as GlMap, MapMouseEvent, PointLike, StyleSpecification, Subscription } from 'maplibre-gl';
import type { MapPoint, MapRegion } from '../../../reference/places/geo';
import { isStrayTap } from '../../strayTap';
import { anchors, UNDER_SHAPES } from '../layers/anchors';
import { FINGER } from '../layers/layers';
import { addPicture } from '../layers/pictures.web';
import { fetchStyle, RETRY } from '../style';
import type { MapProps } from '../types';
import { type Camera, cameraFor, MAX_ZOOM, MIN_ZOOM, regionFor, type Size } from '../viewport';
import { loadMaplibre, type Maplibre } from './loadMaplibre.web';
import { frameIn, reuseMap, spareMap } from './spareMap.web';

type Events = Pick<MapProps, 'onReady' | 'onPress' | 'onDrag' | 'onRegionChange' | 'onRegionChangeComplete'> & {
  onTurn?: (bearing: number) => void;
};

export interface PressTarget {
  onPress?: (id: number | string) => void;
}

const emptyStyle: StyleSpecification = { version: 8, sources: {}, layers: anchors };

const drawMap = (maplibre: Maplibre, element: HTMLElement, { longitude, latitude, zoom }: Camera) =>
  new maplibre.Map({
    container: frameIn(element),
    style: emptyStyle,
    center: [longitude, latitude],
    zoom,
    minZoom: MIN_ZOOM,
    maxZoom: MAX_ZOOM,
    maxPitch: 0,
    touchPitch: false,
    boxZoom: false,
    attributionControl: false,
    trackResize: false,
    locale: { 'ScaleControl.Meters': 'متر', 'ScaleControl.Kilometers': 'کیلومتر' },
  });

/**
 * A map in a page element. It reports its region and accepts commands as soon as the element has a size, even before
 * the library and the base layer have loaded.
 */
export class BrowserMap {
  /** The drawn map, once layers can be put on it. */
  stage?: { maplibre: Maplibre; map: GlMap };
  readonly pressTargets = new Map<string, PressTarget>();
  private map?: GlMap;
  private maplibre?: Maplibre;
  private size?: Size;
  private camera?: Camera;
  private early: (() => void)[] = [];
  private subscriptions: Subscription[] = [];
  private hasBase = false;
  private restTimer?: ReturnType<typeof setTimeout>;
  private retryTimer?: ReturnType<typeof setTimeout>;
  private isMovable = true;
  private isRotatable = false;
  private isRemoved = false;
  private isTapStray = false;
  private readonly observer = new ResizeObserver(() => this.measure());

  constructor(
    private readonly element: HTMLElement,
    initialRegion: MapRegion,
    private readonly styleUrl: string,
    private readonly events: () => Events,
    private readonly onStage: () => void,
    /** Called if the browser has no WebGL. The map then stays invisible, but still reports its region. */
    private readonly onUndrawable: () => void,
  ) {
    this.show((size) => cameraFor(initialRegion, size), 0);
    this.observer.observe(element);
    this.load();
  }

  remove() {
    this.isRemoved = true;
    this.observer.disconnect();
    clearTimeout(this.restTimer);
    clearTimeout(this.retryTimer);
    for (const subscription of this.subscriptions) subscription.unsubscribe();
    if (this.map && this.hasBase) spareMap(this.map, this.styleUrl);
    else this.map?.remove();
  }

  /** Moves the camera. The region is reported once at the end, even if the camera was already there. */
  show(lookAt: (size: Size) => Camera, duration: number) {
    if (!this.size) {
      this.early.push(() => this.show(lookAt, 0));
      return;
    }
    const { size } = this;
    const camera = lookAt(size);
    if (this.map) {
      const { zoom, bearing } = camera;
      this.map.easeTo({ center: [camera.longitude, camera.latitude], zoom, bearing, duration, essential: true });
    } else {
      this.camera = camera;
      setTimeout(() => this.isRemoved || this.events().onRegionChangeComplete?.(regionFor(camera, size)));
    }
  }

  turnNorth() {
    this.map?.resetNorth({ duration: 300 });
  }

  setMovable(isMovable: boolean, isRotatable: boolean) {
    this.isMovable = isMovable;
    this.isRotatable = isRotatable;
    if (!this.map) return;
    const { dragPan, dragRotate, scrollZoom, doubleClickZoom, touchZoomRotate, keyboard } = this.map;
    for (const gesture of [dragPan, scrollZoom, doubleClickZoom, touchZoomRotate, keyboard])
      if (isMovable) gesture.enable();
      else gesture.disable();
    if (isMovable && isRotatable) dragRotate.enable();
    else dragRotate.disable();
    for (const gesture of [touchZoomRotate, keyboard])
      if (isRotatable) gesture.enableRotation();
      else gesture.disableRotation();
    // If the map can't be moved, a swipe on it scrolls the page.
    Object.assign(this.map.getCanvasContainer().style, {
      touchAction: isMovable ? 'none' : 'auto',
      cursor: isMovable ? 'grab' : 'default',
    });
  }

  /** The place under a pixel of the element. */
  pointAt(x: number, y: number): MapPoint | undefined {
    const place = this.map?.unproject([x, y]);
    return place && { latitude: place.lat, longitude: place.lng };
  }

  private load() {
    loadMaplibre().then(
      (maplibre) => {
        this.maplibre = maplibre;
        this.create();
      },
      (error) => this.retryLater(error, () => this.load()),
    );
  }

  private retryLater(error: unknown, again: () => void) {
    console.error(error);
    if (!this.isRemoved) this.retryTimer = setTimeout(again, RETRY);
  }

  private measure() {
    const size = { width: this.element.clientWidth, height: this.element.clientHeight };
    // A covered page has no size. Its map keeps the last one.
    if (!size.width || !size.height) return;
    this.size = size;
    this.map?.resize({ isResize: true });
    for (const command of this.early.splice(0)) command();
    // Creating the map takes a while. The region is reported before, so that the search can already start.
    setTimeout(() => this.create());
  }

  private create() {
    if (this.map || this.isRemoved || !this.maplibre || !this.camera) return;
    const used = reuseMap(this.styleUrl, this.element, this.camera);
    let map: GlMap;
    try {
      map = used ?? drawMap(this.maplibre, this.element, this.camera);
    } catch (error) {
      console.error(error);
      this.maplibre = undefined;
      this.onUndrawable();
      return;
    }
    this.map = map;
    this.setMovable(this.isMovable, this.isRotatable);
    this.subscriptions = [
      map.on('move', (event) => {
        if (!('isResize' in event)) this.events().onRegionChange?.(this.region());
      }),
      map.on('moveend', (event) => {
        if (!('isResize' in event)) this.reportRest();
      }),
      map.on('movestart', ({ originalEvent }) => {
        // After a single notch of the wheel, the event has no `originalEvent`.
        if (originalEvent || map.scrollZoom.isZooming()) this.events().onDrag?.();
      }),
      map.on('rotate', () => this.events().onTurn?.(map.getBearing())),
      // If the first tap of a double tap has closed a page over the map, the second one must neither press nor zoom.
      map.on('click', (event) => {
        const { timeStamp: time, pageX: x, pageY: y } = event.originalEvent;
        this.isTapStray = isStrayTap({ time, x, y }, this);
        if (!this.isTapStray) this.press(event);
      }),
      map.on('dblclick', (event) => this.isTapStray && event.preventDefault()),
    ];
    if (used) {
      this.hasBase = true;
      this.open(map);
      return;
    }
    map.setMissingStyleImageResolver((name) => addPicture(map, name));
    map.once('style.load', () => {
      this.open(map);
      this.loadBase(map);
    });
  }

  private open(map: GlMap) {
    this.stage = { maplibre: this.maplibre!, map };
    this.onStage();
    this.events().onReady?.();
  }

  private region(): MapRegion {
    const map = this.map!;
    const { lng, lat } = map.getCenter();
    return regionFor({ longitude: lng, latitude: lat, zoom: map.getZoom(), bearing: map.getBearing() }, this.size!);
  }

  /** `moveend` is also sent when another move interrupts this one. Then the map is still moving: report nothing. */
  private reportRest() {
    clearTimeout(this.restTimer);
    this.restTimer = setTimeout(() => {
      if (!this.map!.isMoving()) this.events().onRegionChangeComplete?.(this.region());
    });
  }

  private press({ point, lngLat }: MapMouseEvent) {
    const pressLayer = this.pressedAt(point);
    if (pressLayer) pressLayer();
    else this.events().onPress?.({ latitude: lngLat.lat, longitude: lngLat.lng });
  }

  private pressedAt({ x, y }: { x: number; y: number }) {
    const around: [PointLike, PointLike] = [
      [x - FINGER, y - FINGER],
      [x + FINGER, y + FINGER],
    ];
    // A press counts for marks and lines near it, but for areas only if it is inside.
    for (const place of [[x, y] as PointLike, around]) {
      for (const { source, geometry, properties } of this.map!.queryRenderedFeatures(place)) {
        const target = this.pressTargets.get(source);
        if (!target?.onPress || (place === around && geometry.type.endsWith('Polygon'))) continue;
        return () => target.onPress?.(properties.id);
      }
    }
  }

  private loadBase(map: GlMap) {
    this.addBase(map).catch((error) => this.retryLater(error, () => this.loadBase(map)));
  }

  /** Adds the base layer below the other layers. Until it has loaded, the map works without it. */
  private async addBase(map: GlMap) {
    const address = new URL(this.styleUrl, location.href);
    const style = await fetchStyle<StyleSpecification>(address);
    if (this.isRemoved) return;
    for (const [id, source] of Object.entries(style.sources)) {
      const isAddress = source.type === 'geojson' && typeof source.data === 'string';
      map.addSource(id, isAddress ? { ...source, data: new URL(source.data as string, address).href } : source);
    }
    for (const layer of style.layers) map.addLayer(layer, UNDER_SHAPES);
    this.hasBase = true;
  }
}
