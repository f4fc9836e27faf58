import { readFileSync } from 'node:fs';
import { version } from 'react';
import { expect, it } from 'vitest';

it('has the one React that the renderer on phones accepts: with any other the app ends at the first gradient', () => {
  const renderer = 'node_modules/react-native/Libraries/Renderer/implementations/ReactNativeRenderer-prod.js';
  expect(readFileSync(renderer, 'utf8')).toContain(`if ("${version}" !== isomorphicReactPackageVersion)`);
});
