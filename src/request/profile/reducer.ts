import { createReducer } from '@reduxjs/toolkit';
import type { BuyerRequest } from '../types';

const initialShowRequest = { request_profile: null as BuyerRequest | null, is_fetching: false };

export const showRequestReducer = createReducer(initialShowRequest, () => {});
