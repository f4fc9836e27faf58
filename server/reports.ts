/*
 * Takes reports about advertisements, agents, agencies and requests. Each row of `subjects` gets
 * the same handler, which looks for the record before it checks the reasons.
 */
import { Hono } from 'hono';
import { ReportItemCatalogue, type ReportKind } from '../src/reference/reportReasons';
import { type Env, invalid, notFound, pathId, user } from './http';
import { body, numbers } from './input/values';
import type { State } from './state';

/**
 * The records are read through a function because the state comes with each call, after the routes
 * are set up.
 */
const subjects: [path: string, kind: ReportKind, records: (state: State) => Map<number, unknown>][] = [
  ['/api/advertisement', 'advertisement', (state) => state.advertisements],
  ['/api/user/agent', 'agents', (state) => state.agents],
  ['/api/agency', 'agencies', (state) => state.agencies],
  ['/api/request', 'requests', (state) => state.requests],
];

export const reportRoutes = new Hono<Env>();

for (const [path, kind, records] of subjects) {
  reportRoutes.post(`${path}/:id{[0-9]+}/report`, async (call) => {
    user(call);
    if (!records(call.get('state')).has(pathId(call))) throw notFound();
    const reasons = numbers((await body(call)).report_item_ids);
    const known = ReportItemCatalogue.filter(({ type }) => type === kind).map(({ id }) => id);
    // One reason of another kind rejects the whole report. The empty list needs its own test,
    // since `every` is true for it.
    if (reasons.length === 0 || !reasons.every((id) => known.includes(id))) {
      throw invalid({ report_item_ids: 'لطفا دلیل گزارش را انتخاب کنید.' });
    }
    return call.json({});
  });
}
