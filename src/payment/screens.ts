export { default as Invoices } from './history/Invoices';
export { default as Transactions } from './history/Transactions';
export { default as AgentInvoice } from './invoice/AgentInvoice';
export { default as Packages } from './shelf/Packages';
export { default as RechargeBalance } from './topUp/RechargeBalance';
