/*
 * Builds the action families of the account calls: signing up and in, the user's own data,
 * passwords, contact changes and home lists. Each family joins the request, success and failure
 * texts of one call, through a helper chosen by what is expected of its answer, such as a token, a
 * record or a page. Further down, finished families are grouped: `isSignIn` matches the successes
 * that bring a token, while `errorFamilies` and `busyFamilies` tell which calls touch `auth`. The
 * groups are built while the module loads, so a family must be defined above them, and a new one
 * joins a group only when it is added there by hand.
 */
import type { NewEmail, NewPhoneNumber, SignedInUser, SignUpForm, User } from '../../account/types';
import type { AboutHomes, AdvertisementItem } from '../../advertisement/types';
import type { AgentItem } from '../../agent/types';
import { pageOf, readHomeItem, readUser, recordWith } from '../http/readers';
import { dataAction, defineAction, isOneOf } from '../store/actions';
import {
  answerlessTypes,
  pageRequestTypes,
  recordRequestTypes,
  requestTypes,
  requestTypesWith,
} from '../store/requestTypes';
import * as types from './actionTypes';

type Token = { access_token: string };
/**
 * Optional, so a call may be announced without naming the user.
 */
type AboutUser = { userId?: number };

/** The actions of a call whose answer holds a user's token. */
const tokenTypes = (...texts: [request: string, success: string, failure: string]) => ({
  ...requestTypesWith(({ access_token }: Token) => ({ access_token }), ...texts),
  // Stands after the spread, so it wins over a `read` that the helper may bring. A missing or
  // empty token gives null: `{ access_token: '' }` is refused, while `{ access_token: 'abc', id: 1
  // }` comes back whole, and the function above then picks just the token from it. The answer must
  // be an object, as the property is read straight off it.
  read: (answer: unknown) => ((answer as Partial<Token>).access_token ? (answer as Token) : null),
});
/**
 * Derived from the helper, so it follows when the shape of a token family changes.
 */
export type TokenTypes = ReturnType<typeof tokenTypes>;

/**
 * Registering does not sign anyone in: its success is not part of `isSignIn`, and the token comes
 * with one of the verification families below.
 */
export const registerWithPhoneNumberTypes = requestTypes<Partial<SignUpForm>, { data: SignUpForm }>(
  types.REGISTER_WITH_PHONE_NUMBER_REQUEST,
  types.REGISTER_WITH_PHONE_NUMBER_SUCCESS,
  types.REGISTER_WITH_PHONE_NUMBER_FAILUR,
);
export const registerWithEmailTypes = requestTypes<Partial<SignUpForm>, { data: SignUpForm }>(
  types.REGISTER_WITH_EMAIL_REQUEST,
  types.REGISTER_WITH_EMAIL_SUCCESS,
  types.REGISTER_WITH_EMAIL_FAILUR,
);
/**
 * Also brings no token, so `isSignIn` leaves out both one-time password families.
 */
export const oneTimePasswordEmailTypes = requestTypes(
  types.ONE_TIME_PASSWORD_EMAIL_REQUEST,
  types.ONE_TIME_PASSWORD_EMAIL_SUCCESS,
  types.ONE_TIME_PASSWORD_EMAIL_FAILUR,
);
export const oneTimePasswordPhoneNumberTypes = requestTypes(
  types.ONE_TIME_PASSWORD_PHONE_NUMBER_REQUEST,
  types.ONE_TIME_PASSWORD_PHONE_NUMBER_SUCCESS,
  types.ONE_TIME_PASSWORD_PHONE_NUMBER_FAILUR,
);
/**
 * Built with `tokenTypes` because `isSignIn` lists its success, and whatever handles a sign-in
 * expects `access_token` on the action. A new way to sign in needs both: this helper and a place
 * in that list.
 */
export const loginWithEmailTypes = tokenTypes(
  types.LOGIN_WITH_EMAIL_REQUEST,
  types.LOGIN_WITH_EMAIL_SUCCESS,
  types.LOGIN_WITH_EMAIL_FAILUR,
);
export const loginWithPhoneNumberTypes = tokenTypes(
  types.LOGIN_WITH_PHONE_NUMBER_REQUEST,
  types.LOGIN_WITH_PHONE_NUMBER_SUCCESS,
  types.LOGIN_WITH_PHONE_NUMBER_FAILUR,
);
export const verificationWithPhoneNumberTypes = tokenTypes(
  types.VERIFICATION_WITH_PHONE_NUMBER_REQUEST,
  types.VERIFICATION_WITH_PHONE_NUMBER_SUCCESS,
  types.VERIFICATION_WITH_PHONE_NUMBER_FAILUR,
);
export const verificationWithEmailTypes = tokenTypes(
  types.VERIFICATION_WITH_EMAIL_REQUEST,
  types.VERIFICATION_WITH_EMAIL_SUCCESS,
  types.VERIFICATION_WITH_EMAIL_FAILUR,
);
/**
 * Kept apart from the verification families above, with type texts of its own, though both kinds
 * end in a sign-in.
 */
export const loginVerificationWithPhoneNumberTypes = tokenTypes(
  types.LOGIN_VERIFICATION_WITH_PHONE_NUMBER_REQUEST,
  types.LOGIN_VERIFICATION_WITH_PHONE_NUMBER_SUCCESS,
  types.LOGIN_VERIFICATION_WITH_PHONE_NUMBER_FAILUR,
);
export const loginVerificationWithEmailTypes = tokenTypes(
  types.LOGIN_VERIFICATION_WITH_EMAIL_REQUEST,
  types.LOGIN_VERIFICATION_WITH_EMAIL_SUCCESS,
  types.LOGIN_VERIFICATION_WITH_EMAIL_FAILUR,
);
/**
 * Brings the user's record and no token, so it can be repeated during a session without counting
 * as a sign-in.
 */
export const fetchUserDataTypes = recordRequestTypes<SignedInUser>(
  readUser,
  types.FETCH_USER_DATA_REQUEST,
  types.FETCH_USER_DATA_SUCCESS,
  types.FETCH_USER_DATA_FAIL,
);
/**
 * Its success is exported again as `signedOut`, so dispatching it clears the user's data even when
 * no logout call was made.
 */
export const logoutTypes = answerlessTypes<AboutUser>(types.LOGOUT_REQUEST, types.LOGOUT_SUCCESS, types.LOGOUT_FAIL);
export const updateUserDataTypes = requestTypes<Partial<User>>(
  types.UPDATE_USER_DATA_REQUEST,
  types.UPDATE_USER_DATA_SUCCESS,
  types.UPDATE_USER_DATA_FAIL,
);
export const setUserPasswordTypes = requestTypes(
  types.SET_USER_PASSWORD_REQUEST,
  types.SET_USER_PASSWORD_SUCCESS,
  types.SET_USER_PASSWORD_FAIL,
);
export const changeUserPasswordTypes = requestTypes(
  types.CHANGE_USER_PASSWORD_REQUEST,
  types.CHANGE_USER_PASSWORD_SUCCESS,
  types.CHANGE_USER_PASSWORD_FAIL,
);
/**
 * The field is named twice, in the type and as the text for the reader. Change both together, or
 * the type promises a field that the reader does not look for.
 */
export const updateUserPictureTypes = recordRequestTypes<Pick<User, 'display_picture_path'>, AboutUser>(
  recordWith<User>('display_picture_path'),
  types.UPDATE_USER_PICTURE_REQUEST,
  types.UPDATE_USER_PICTURE_SUCCESS,
  types.UPDATE_USER_PICTURE_FAIL,
);
export const changeUserEmailTypes = requestTypes<NewEmail>(
  types.CHANGE_USER_EMAIL_REQUEST,
  types.CHANGE_USER_EMAIL_SUCCESS,
  types.CHANGE_USER_EMAIL_FAIL,
);
/**
 * Typed with just the new address, whereas the change before it is typed with the whole of
 * `NewEmail`. The phone number pair below is split in the same way.
 */
export const verifyChangeUserEmailTypes = answerlessTypes<Pick<NewEmail, 'new_email'>>(
  types.VERIFY_CHANGE_USER_EMAIL_REQUEST,
  types.VERIFY_CHANGE_USER_EMAIL_SUCCESS,
  types.VERIFY_CHANGE_USER_EMAIL_FAIL,
);
export const changeUserPhoneNumberTypes = requestTypes<NewPhoneNumber>(
  types.CHANGE_USER_PHONE_NUMBER_REQUEST,
  types.CHANGE_USER_PHONE_NUMBER_SUCCESS,
  types.CHANGE_USER_PHONE_NUMBER_FAIL,
);
export const verifyChangeUserPhoneNumberTypes = answerlessTypes<Pick<NewPhoneNumber, 'new_phone_number'>>(
  types.VERIFY_CHANGE_USER_PHONE_NUMBER_REQUEST,
  types.VERIFY_CHANGE_USER_PHONE_NUMBER_SUCCESS,
  types.VERIFY_CHANGE_USER_PHONE_NUMBER_FAIL,
);
/**
 * The number is optional here, as it is in the params of the `ResetPassword` route.
 */
export const userForgotPasswordTypes = requestTypes<{ phone_number?: string }>(
  types.USER_FORGOT_PASSWORD_REQUEST,
  types.USER_FORGOT_PASSWORD_SUCCESS,
  types.USER_FORGOT_PASSWORD_FAIL,
);
export const userResetPasswordTypes = requestTypes(
  types.USER_RESET_PASSWORD_REQUEST,
  types.USER_RESET_PASSWORD_SUCCESS,
  types.USER_RESET_PASSWORD_FAIL,
);
/**
 * Reads a field of an agent and not of the user, yet its errors and its progress are counted with
 * those of the session.
 */
export const changeAgentVisiblityTypes = recordRequestTypes<{ is_visible: boolean }>(
  recordWith<AgentItem>('is_visible'),
  types.CHANGE_AGENT_VISIBLITY_REQUEST,
  types.CHANGE_AGENT_VISIBLITY_SUCCESS,
  types.CHANGE_AGENT_VISIBLITY_FAILURE,
);
/**
 * Belongs to neither `errorFamilies` nor `busyFamilies`, unlike the family that updates the
 * picture. The two resend families below are left out as well.
 */
export const destroyUserPictureTypes = requestTypes(
  types.DESTROY_USER_PICTURE_REQUEST,
  types.DESTROY_USER_PICTURE_SUCCESS,
  types.DESTROY_USER_PICTURE_FAIL,
);
export const resendVerificationTokenWithPhoneNumberTypes = requestTypes(
  types.RESEND_VERIFICATION_TOKEN_WITH_PHONE_NUMBER_REQUEST,
  types.RESEND_VERIFICATION_TOKEN_WITH_PHONE_NUMBER_SUCCESS,
  types.RESEND_VERIFICATION_TOKEN_WITH_PHONE_NUMBER_FAILUR,
);
export const resendVerificationTokenWithEmailTypes = requestTypes(
  types.RESEND_VERIFICATION_TOKEN_WITH_EMAIL_REQUEST,
  types.RESEND_VERIFICATION_TOKEN_WITH_EMAIL_SUCCESS,
  types.RESEND_VERIFICATION_TOKEN_WITH_EMAIL_FAILUR,
);
/**
 * Listed in `busyFamilies` but not in `errorFamilies`, so loading homes sets `auth.isFetching`
 * without its error being kept in `auth.error`.
 */
export const myAdvertisementsTypes = pageRequestTypes<AdvertisementItem, AboutHomes>(
  pageOf(readHomeItem),
  types.MY_ADVERTISEMENTS_REQUEST,
  types.MY_ADVERTISEMENTS_SUCCESS,
  types.MY_ADVERTISEMENTS_FAILURE,
);
/**
 * Shares the item reader with the user's own homes; separate type texts keep the two lists from
 * answering each other's actions.
 */
export const likedAdvertisementsTypes = pageRequestTypes<AdvertisementItem, AboutHomes>(
  pageOf(readHomeItem),
  types.LIKED_ADVERTISEMENTS_REQUEST,
  types.LIKED_ADVERTISEMENTS_SUCCESS,
  types.LIKED_ADVERTISEMENTS_FAILURE,
);

/** Recognises the actions that sign a user in. They carry the token as `access_token`. */
export const isSignIn = isOneOf(
  loginWithEmailTypes.success,
  loginWithPhoneNumberTypes.success,
  verificationWithPhoneNumberTypes.success,
  verificationWithEmailTypes.success,
  loginVerificationWithPhoneNumberTypes.success,
  loginVerificationWithEmailTypes.success,
);
/** The user has signed out, or was signed out after a 401: every branch removes the user's data. */
export const signedOut = logoutTypes.success;

/** The calls whose last error is kept in `auth.error`. */
export const errorFamilies = [
  registerWithPhoneNumberTypes,
  registerWithEmailTypes,
  oneTimePasswordEmailTypes,
  oneTimePasswordPhoneNumberTypes,
  loginWithEmailTypes,
  loginWithPhoneNumberTypes,
  verificationWithPhoneNumberTypes,
  verificationWithEmailTypes,
  loginVerificationWithPhoneNumberTypes,
  loginVerificationWithEmailTypes,
  fetchUserDataTypes,
  logoutTypes,
  updateUserDataTypes,
  setUserPasswordTypes,
  changeUserPasswordTypes,
  updateUserPictureTypes,
  changeUserEmailTypes,
  verifyChangeUserEmailTypes,
  changeUserPhoneNumberTypes,
  verifyChangeUserPhoneNumberTypes,
  userForgotPasswordTypes,
  userResetPasswordTypes,
  changeAgentVisiblityTypes,
];
/** The calls that set `auth.isFetching`. */
export const busyFamilies = [...errorFamilies, myAdvertisementsTypes, likedAdvertisementsTypes];

/**
 * Made without a type for data, like the action after it, whereas the setters below each state the
 * type of the value they carry.
 */
export const timerStarted = defineAction(types.RESEND_VERIFICATION_TIMER_STARTED);
export const createIncreaseNumberOfRunsAction = defineAction(types.INCREASE_NUMBER_OF_RUNS);
/**
 * Carries the wanted value instead of flipping the current one, so sending it twice gives the same
 * result.
 */
export const createChangeShowSelectRegionsAction = dataAction<boolean>(types.CHANGE_SHOW_SELECT_REGIONS);
export const setOneSignalPlayerId = dataAction<string>(types.SET_ONE_SIGNAL_PLAYER_ID);
/**
 * Null is a permitted value besides a number, so code that reads it has to allow for both.
 */
export const setFilterSetAt = dataAction<number | null>(types.SET_FILTER_SET_AT);
export const setShowRequestBadge = dataAction<boolean>(types.SET_SHOW_REQUEST_BADGE);
