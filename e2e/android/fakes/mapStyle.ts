import { type View, withDescendants } from '../runtime/fabric';
import type { Runtime } from '../runtime/runtime';
import { cameraOf, oneForEachMap } from './mapCamera';

export const partsOf = (map: View, name: string) => withDescendants([map]).filter((view) => view.name === name);

/** The images and sources of one map's style, added and removed as in `MLRNMapView.kt` and `MLRNImages.kt`. */
class NativeStyle {
  readonly images = new Set<string>();
  private given = new Map<number, string[]>();
  private text: unknown;
  /** The tags of the sources that were copied from the earlier style. */
  private takenOver: number[] = [];

  constructor(private readonly runtime: Runtime) {}

  follow(map: View) {
    this.followImages(map);
    if (map.props.mapStyle !== this.text && cameraOf(this.runtime, map.tag).isLoaded) {
      this.takenOver = partsOf(map, 'MLRNGeoJSONSource').map(({ tag }) => tag);
      this.runtime.clock.after(0, () => this.runtime.fabric.send(map, 'DidFinishLoadingStyle'));
    }
    this.text = map.props.mapStyle;
  }

  /** Sources are added in the order of mounting. A new style gets them from a hash map: here, the last one first. */
  inOrder(sources: View[]) {
    const turnOf = ({ tag }: View) => (this.takenOver.includes(tag) ? -tag : tag);
    return sources.toSorted((a, b) => turnOf(a) - turnOf(b));
  }

  private followImages(map: View) {
    const given = new Map(partsOf(map, 'MLRNImages').map(({ tag, props }) => [tag, Object.keys(props.images ?? {})]));
    // An `Images` that is unmounted removes its names from the map, even those that another one has added too.
    for (const [tag, names] of this.given) if (!given.has(tag)) for (const name of names) this.images.delete(name);
    for (const [tag, names] of given) {
      for (const name of names) if (!this.given.get(tag)?.includes(name)) this.images.add(name);
    }
    this.given = given;
  }
}

export const nativeStyleOf = oneForEachMap((runtime) => new NativeStyle(runtime));
