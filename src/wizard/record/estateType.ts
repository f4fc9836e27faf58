import type { Thunk } from '../../core/store/store';
import type { Num } from '../../reference/values';
import { createChangeEstateTypeIdAction } from './changes';

export const chooseEstateType =
  (id: Num): Thunk =>
  (dispatch) => {
    dispatch(createChangeEstateTypeIdAction(id));
  };
