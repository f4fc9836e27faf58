import type { Call } from '../http';
import type { State } from '../state';
import { sentPicture } from './uploads';

/** Whether a picture is somebody's identity card or licence. */
export const isPaper = ({ agents, agencies }: State, path: string) =>
  [...agents.values()].some((agent) => [agent.id_card_path, agent.agent_license_card_path].includes(path)) ||
  [...agencies.values()].some((agency) => [agency.license_path, agency.affiliate_card_path].includes(path));

/** Keeps the paper that was sent in a field, and deletes the one that it replaces. */
export async function replacePaper<Field extends string>(
  call: Call,
  holder: Record<`${NoInfer<Field>}_path`, string | null>,
  field: Field,
) {
  const path = await sentPicture(call, field);
  const replaced = holder[`${field}_path`];
  if (replaced) call.get('state').uploads.delete(replaced);
  holder[`${field}_path`] = path;
  return call.json({});
}
