/*
 * Searches the text of React Native's production renderer for its own version check, to see that
 * it names the installed React's version.
 */
import { readFileSync } from 'node:fs';
import { version } from 'react';
import { expect, it } from 'vitest';

it('has exactly the React version that the renderer on phones requires: with another one the app crashes', () => {
  const renderer = 'node_modules/react-native/Libraries/Renderer/implementations/ReactNativeRenderer-prod.js';
  expect(readFileSync(renderer, 'utf8')).toContain(`if ("${version}" !== isomorphicReactPackageVersion)`);
});
