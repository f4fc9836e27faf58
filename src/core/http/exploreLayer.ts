/*
 * Sets up the shared chain runner for calls whose failures appear as alerts. For each request the
 * runner builds a call with `createCall` and judges the answer with `findFault`; a chain that
 * fails ends in `alertHttpError`. Calls are public unless their options say otherwise, so a 401 to
 * a signed-in user leads to a second attempt as a guest.
 */
import { showAlert } from '../../platform/notifications/alerts';
import { InterfaceDictionary } from '../../reference/dictionary';
import { authorization, getToken } from '../session/token';
import { AppConfig } from '../settings';
import { showModal } from '../store/message';
import type { Thunk } from '../store/store';
import { failChain, type Layer, openLayer } from './chain';
import { isUnauthorized, reportUnauthorized } from './expiredSignIn';
import type { CallFailed } from './send';
import type { Chain, RequestData } from './types';

/** The query of a record, whose nested values are named with brackets: filter[type][0]=1 */
export function serializeUrlSearchParams(record: object, prefix?: string): string {
  return Object.entries(record)
    .map(([key, value]) => {
      // An array gives its indexes as keys. The name is encoded once, at the leaf; encoding it at
      // each level would escape the brackets repeatedly.
      const name = prefix ? `${prefix}[${key}]` : key;
      return typeof value === 'object' && value !== null
        ? serializeUrlSearchParams(value, name)
        : `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`;
    })
    .join('&');
}

function bodyOf(method: string, body: RequestData['body']) {
  const text = JSON.stringify(body);
  // A null body is sent as the text "null", while an empty record sends nothing.
  return method === 'GET' || text === '{}' ? undefined : text;
}

/** Begins with a question mark even if the path has a query already. */
const queryOf = (params: RequestData['params']) =>
  params && Object.keys(params).length ? `?${serializeUrlSearchParams(params)}` : '';

const noConnection = 'ارتباط شما با سرور دچار مشکل شده است';

function alertTextOf({ method, answer }: CallFailed): string | null {
  // An answer exists here, since the caller has returned already for failures without a usable
  // one.
  const { status, config } = answer!;
  if (status < 300 || status === 422 || status === 403) return null;
  if (status === 404 && method === 'GET' && config.url.includes('/api/advertisement/')) {
    return 'آدرس مورد نظر یافت نشد.';
  }
  return status === 500 || status === 404
    ? noConnection
    : "Something went wrong, That's all we know. This will be automatically reported.";
}

const alertHttpError =
  (failure: CallFailed, chain: Chain): Thunk =>
  (dispatch) => {
    const { reason, answer } = failure;
    const isUsable = answer !== null && reason !== 'unreadable';
    // The callback runs before any message, and also for the failures that stay silent below.
    dispatch(failChain(chain, reason, isUsable ? answer.data : null));
    if (isUnauthorized(failure)) {
      dispatch(reportUnauthorized(failure, chain));
      return;
    }
    if (chain.options.isQuiet || reason === 'connection' || reason === 'empty') return;
    if (!isUsable) {
      dispatch(showModal({ text: InterfaceDictionary.connection_error.fa }));
      return;
    }
    const text = alertTextOf(failure);
    if (text) showAlert(text);
  };

const layer: Layer = {
  createCall: (path, request, state, options) => {
    // The comparisons with 'GET' in `bodyOf` and `alertTextOf` rely on the capitals.
    const method = request.method.toUpperCase();
    const { headers, params, body }: RequestData = request.data ?? { body: {} };
    return {
      method,
      address: AppConfig.base_url + path + queryOf(params),
      headers: {
        Accept: 'application/json',
        Authorization: authorization(getToken(state, options.isForStoredToken)),
        'Content-Type': 'application/json; charset=utf-8',
        ...headers,
      },
      body: bodyOf(method, body),
    };
  },
  findFault: ({ status, data }) => {
    // Comes before the status check, so a refusal without data counts as unreadable and shows the
    // connection message.
    if (data === undefined) return 'unreadable';
    if (status < 200 || status > 299) return 'refused';
    return data ? null : 'empty';
  },
  keep: (answer) => answer.data,
  options: { isPublic: true },
  report: alertHttpError,
};

/** For the searches of the explore tab and the camera view. Errors are shown as plain alerts and open no screen. */
export const exploreLayer = openLayer(layer, { body: null, headers: {}, params: null });
export const { chainHttpRequest, httpRequest } = exploreLayer;
