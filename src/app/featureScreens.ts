import type { ComponentType } from 'react';
import { loadable } from '../kit/loading/loadable';

type PropsOf<Screen> = Screen extends ComponentType<infer Props> ? Props & object : never;

/**
 * The screens of a feature are loaded as one script. So the next step of a wizard opens at once, even without a
 * connection. And modules that only this feature uses stay out of the shared script: the bundler puts every module
 * there that two scripts use.
 */
const screensOf =
  <Screens>(load: () => Promise<Screens>) =>
  <Name extends keyof Screens>(name: Name) =>
    loadable(async () => ({ default: (await load())[name] as ComponentType<PropsOf<Screens[Name]>> }));

export const accountScreen = screensOf(() => import('../account/screens'));
export const wizardScreen = screensOf(() => import('../wizard/screens'));
export const requestScreen = screensOf(() => import('../request/screens'));
export const agentScreen = screensOf(() => import('../agent/screens'));
export const agencyScreen = screensOf(() => import('../agency/screens'));
export const paymentScreen = screensOf(() => import('../payment/screens'));
