/*
 * Lists where a server can be opened, then one line for each demo account with its phone number,
 * its role and any password.
 */
import { demoAccounts } from '../server/seed/demo';

/** Prints the address and the demo accounts. */
export function greet(what: string, port: number) {
  const accounts = demoAccounts.map(
    ({ phone, role, password }) => `  ${phone}  ${role}${password ? `, password ${password}` : ''}`,
  );
  console.log(`
${what} is at http://localhost:${port}

Sign in with one of these phone numbers; the code that is "sent" to it appears here.
${accounts.join('\n')}
`);
}
