import { readFileSync } from 'node:fs';
import type { View } from '../runtime/fabric';
import { MAP_LIBRARY } from './mapProps';

/** A value as the library's JavaScript wraps it for the native side. */
type Wrapped = { type: string; value: unknown };
type ReactStyle = Record<string, { stylevalue: Wrapped }>;

const FACTORY = 'android/src/main/java/org/maplibre/reactnative/components/layer/style/MLRNStyleFactory.kt';

/** The body of each setter in the factory, by the class of its layer and its name: `SymbolLayer setIconPadding`. */
const setters = new Map(
  readFileSync(`${MAP_LIBRARY}/${FACTORY}`, 'utf8')
    .split(/\bfun /)
    .flatMap((body) => {
      const [, name, layer] = /^(\w+)\(\s*layer: (\w+),\s*styleValue:/.exec(body) ?? [];
      return name ? [[`${layer} ${name}`, body] as const] : [];
    }),
);

const isListOf = (type: string) => (value: unknown) =>
  Array.isArray(value) && value.every((item) => typeof item === type);
const isString = (value: unknown) => typeof value === 'string';

/** The values that each getter of `MLRNStyleValue.kt` can read. Any other throws there, and crashes the app. */
const getters: Record<string, (value: unknown) => boolean> = {
  getBoolean: (value) => typeof value === 'boolean',
  getFloat: Number.isFinite,
  getFloatArray: isListOf('number'),
  getInt: Number.isInteger,
  getString: isString,
  getStringArray: isListOf('string'),
  imageURI: isString,
  transition: (value) => typeof value === 'object',
};

/** Any array that starts with a string. */
export const isExpression = (value: unknown) => Array.isArray(value) && isString(value[0]);

const unwrapped = ({ type, value }: Wrapped): unknown =>
  type === 'array' ? (value as Wrapped[]).map(unwrapped) : value;

/** A layer's layout and paint, by their names in camel case. */
export const styleOf = ({ props }: View): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries((props.reactStyle ?? {}) as ReactStyle).map(([key, { stylevalue }]) => [key, unwrapped(stylevalue)]),
  );

const inPascalCase = (name: string) => name.replace(/(?:^|-)(\w)/g, (_, letter: string) => letter.toUpperCase());

/** The values of a layer that its setters on Android cannot read. */
export function styleFaults(layer: View): string[] {
  const layerClass = `${inPascalCase(String(layer.props.layerType))}Layer`;
  return Object.entries(styleOf(layer)).flatMap(([key, value]) => {
    const setter = setters.get(`${layerClass} set${inPascalCase(key)}`);
    if (!setter) return `A ${layerClass} has no ${key}.`;
    if (isExpression(value) && setter.includes('styleValue.isExpression()')) return [];
    // The branch for plain values comes last.
    const [, getter] = [...setter.matchAll(/styleValue\.(\w+)/g)].at(-1)!;
    return getters[getter]?.(value) ? [] : `${key} is read with ${getter}, which fails on ${JSON.stringify(value)}.`;
  });
}
