import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { ComponentShape, NamedShape, PropTypeAnnotation } from '@react-native/codegen/lib/CodegenSchema';
import { TypeScriptParser } from '@react-native/codegen/lib/parsers/typescript/parser';
import type { View } from '../runtime/fabric';

export const MAP_LIBRARY = 'node_modules/@maplibre/maplibre-react-native';

/** Props that React itself handles, and those that the library and `Animated` set on every view. */
const OF_ANY_VIEW = ['children', 'ref', 'style', 'testID', 'collapsable'];

/** The specs that Android's view managers are generated from, by the names of their views. */
function readSpecs() {
  const folder = join(MAP_LIBRARY, 'src/components');
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  const modules = files
    .filter((file) => file.endsWith('NativeComponent.ts'))
    .flatMap((file) => Object.values(new TypeScriptParser().parseFile(join(folder, file)).modules));
  return new Map<string, ComponentShape>(
    modules.flatMap((module) => (module.type === 'Component' ? Object.entries(module.components) : [])),
  );
}

const specs = readSpecs();

type Annotation = PropTypeAnnotation | Extract<PropTypeAnnotation, { type: 'ArrayTypeAnnotation' }>['elementType'];

function fits(value: unknown, annotation: Annotation): boolean {
  switch (annotation.type) {
    case 'BooleanTypeAnnotation':
      return typeof value === 'boolean';
    case 'StringTypeAnnotation':
      return typeof value === 'string';
    case 'StringEnumTypeAnnotation':
      return annotation.options.some((option) => option === value);
    case 'Int32TypeAnnotation':
      return Number.isInteger(value);
    case 'DoubleTypeAnnotation':
    case 'FloatTypeAnnotation':
      return Number.isFinite(value);
    case 'ArrayTypeAnnotation':
      return Array.isArray(value) && value.every((element) => fits(element, annotation.elementType));
    case 'ObjectTypeAnnotation':
      return typeof value === 'object' && !faultsOf({ ...value }, annotation.properties).length;
    default:
      return true;
  }
}

function faultsOf(props: Record<string, unknown>, shapes: readonly NamedShape<PropTypeAnnotation>[]): string[] {
  const unknown = Object.keys(props).filter((name) => !shapes.some((shape) => shape.name === name));
  const wrong = shapes.filter(({ name, optional, typeAnnotation }) =>
    props[name] == null ? !optional : !fits(props[name], typeAnnotation),
  );
  return [
    ...unknown.map((name) => `has no prop "${name}"`),
    ...wrong.map(({ name }) => `cannot read ${JSON.stringify(props[name])} as "${name}"`),
  ];
}

/** The differences between the props of one of the map library's views and its spec. */
export function propFaults({ name, props, fiber }: View): string[] {
  const spec = specs.get(name);
  if (!spec) return [];
  // React removes props that the native view doesn't know, so these are read from its fiber.
  const others = [...OF_ANY_VIEW, ...spec.events.map((event) => event.name)];
  const given = new Set([...Object.keys(fiber.memoizedProps ?? {}), ...spec.props.map((prop) => prop.name)]);
  const read = [...given].filter((prop) => !others.includes(prop)).map((prop) => [prop, props[prop]]);
  return faultsOf(Object.fromEntries(read), spec.props).map((fault) => `${name} ${fault}.`);
}
