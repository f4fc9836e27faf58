export { default as CreateAgentForm } from './form/CreateAgentForm';
export { default as CreateAgentSelectCity } from './form/CreateAgentSelectCity';
export { default as SelectRegionsTab } from './form/SelectRegionsTab';
export { default as AgentProfile } from './profile/AgentProfile';
export { default as OwnAgentProfile } from './profile/OwnAgentProfile';
export { default as AgentReviewShowComponent } from './reviews/AgentReviewShowComponent';
export { default as AgentReviewsListComponent } from './reviews/AgentReviewsListComponent';
