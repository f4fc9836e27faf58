export { AgentCard as ExploreAgentCardComponent } from '../../agent/card/AgentCard';
