export { default as AgencyConfirmation } from './form/AgencyConfirmation';
export { default as CreateAgencyAddress } from './form/CreateAgencyAddress';
export { default as CreateAgencyForm } from './form/CreateAgencyForm';
export { default as AgencyAdvertisementListComponent } from './lists/AgencyAdvertisementListComponent';
export { default as AgencyAgentListComponent } from './lists/AgencyAgentListComponent';
export { default as AgencyProfile } from './profile/AgencyProfile';
