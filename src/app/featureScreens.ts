import type { ComponentType } from 'react';
import { loadable } from '../kit/loading/loadable';

type PropsOf<Screen> = Screen extends ComponentType<infer Props> ? Props & object : never;

/**
 * The screens of a feature are fetched as one script. So the next step of a wizard is there at once, also without a
 * connection; and what they share stays out of the script that every visitor fetches, where the bundler puts all that
 * two scripts have in common.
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
