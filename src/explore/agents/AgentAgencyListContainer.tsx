/** Being built. */
export default function AgentAgencyListContainer() {
  return null;
}
