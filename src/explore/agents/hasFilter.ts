import type { AgentFilterRecord } from '../../agent/search/actions';
import { defaultState } from '../../agent/search/reducer';

const choices = ({ keywords, region_ids, shape, ...chosen }: AgentFilterRecord) => JSON.stringify(chosen);

/** Whether anything is chosen on the filter page. The keywords and the area are not chosen there. */
export const hasFilter = (record: AgentFilterRecord) => choices(record) !== choices(defaultState);
