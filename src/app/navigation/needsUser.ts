import type { Route, RouteName } from '../../core/navigation/routes';

const screensOfUser: RouteName[] = [
  'NormalUserHomeProfile',
  'UserOptions',
  'NormalUserUpdate',
  'UpdatePassword',
  'UpdateEmail',
  'VerifyUpdateEmail',
  'UpdatePhoneNumber',
  'VerifyUpdatePhoneNumber',
  'Messages',
  'MyAdvertisements',
  'LikedAdvertisements',
  'AdvertisementEighthStep',
  'ReportProblem',
  'RequestStatistics',
  'RequestAdvertisements',
  'RequestProfile',
  'AgentsList',
  'AgentRequestFilter',
  'CreateAgentForm',
  'CreateAgentSelectCity',
  'CreateAgentSelectRegion',
  'SelectRegionsTab',
  'CreateAgencyForm',
  'CreateAgencyAddress',
  'AgencyConfirmation',
  'Packages',
  'AgentInvoice',
  'RechargeBalance',
  'Transactions',
  'Invoices',
];

/** Whether a screen means nothing to a guest. A search for a place goes with the form that it leads on to. */
export function needsUser({ routeName, params }: Route): boolean {
  const leadsTo = params && 'redirect_to' in params && params.redirect_to;
  return screensOfUser.includes(leadsTo || routeName);
}
