import type { ImageSourcePropType } from 'react-native';
import { advertisementShowRequest } from '../../advertisement/requests';
import { createViewAgencyAction } from '../../agency/requests';
import { createViewAgentProfileAction } from '../../agent/requests';
import type { Thunk } from '../../core/store/store';
import {
  agency as agencyPicture,
  agent as agentPicture,
  approved,
  disapproved,
  newMessages,
} from '../../kit/pictures/drawings';
import { fullName } from '../../rules/names';
import type { Alert, AlertSubjects, Note, Person } from '../types';
import { openOwnReviews } from './requests';

/** The content of a message's card, and what its button opens. */
export interface MessageCard {
  tone: 'good' | 'bad' | 'plain';
  /** The path of a portrait or a logo on the image server. Without one, `placeholder` is shown. */
  picture?: string | null;
  placeholder: ImageSourcePropType;
  headline: string;
  /** The headline has only one line, and is cut at its end. */
  isShort?: boolean;
  /** The second line: a remark, or the advertisement that the message is about. */
  note?: string | null;
  advertisementId?: number;
  /** The button at the left end, and what it opens. */
  button?: { text: 'مشاهده' | 'ویرایش'; opens: Thunk<unknown> };
  /** The number to call back. */
  phoneNumber?: string | null;
  /** The message asks a question, which can't be answered here. */
  isQuestion?: boolean;
}

const fromPerson = (person: Person | undefined, text: string, rest: Partial<MessageCard>): MessageCard | null =>
  person
    ? {
        tone: 'plain',
        picture: person.display_picture_path,
        placeholder: agentPicture,
        headline: fullName(person) + text,
        ...rest,
      }
    : null;

const view = (opens: Thunk<unknown>) => ({ text: 'مشاهده', opens }) as const;

const approval = (headline: string, opens: Thunk<unknown>): MessageCard => ({
  tone: 'good',
  placeholder: approved,
  headline,
  button: view(opens),
});

const refusal = (headline: string, { admin_message }: Note, opens: Thunk<unknown>): MessageCard => ({
  tone: 'bad',
  placeholder: disapproved,
  headline,
  note: admin_message,
  button: { text: 'ویرایش', opens },
});

/** A message about a deleted record has no card, since it lacks the data for its text. */
const cards: { [Type in keyof AlertSubjects]: (subject: AlertSubjects[Type]) => MessageCard | null } = {
  ADVERTISEMENT_COOPERATION_REQUEST_BY_OWNER: ({ advertisement }) =>
    fromPerson(advertisement?.owner, ' درخواست همکاری', { advertisementId: advertisement?.id, isQuestion: true }),
  ADVERTISEMENT_COOPERATION_REQUEST_BY_AGENT: ({ agent, advertisement_id }) =>
    fromPerson(agent?.user, ' درخواست همکاری', { advertisementId: advertisement_id, isQuestion: true }),
  AGENT_AGENCY_COOPERATION_REQUEST_BY_AGENT: ({ agent }) =>
    fromPerson(agent?.user, ' درخواست', {
      note: 'برای عضویت در آژانس شما',
      button: view(createViewAgentProfileAction(agent)),
    }),
  AGENT_AGENCY_COOPERATION_REQUEST_BY_AGENCY: ({ agency }) =>
    agency && {
      tone: 'plain',
      picture: agency.logo_path,
      placeholder: agencyPicture,
      headline: `${agency.name ?? ''} درخواست آژانس`,
      note: 'برای افزودن شما به لیست مشاورانش',
      button: view(createViewAgencyAction(agency.id)),
    },
  ADVERTISEMENT_APPROVED: ({ id }) => approval('آگهی شما تایید شد', advertisementShowRequest(id)),
  ADVERTISEMENT_DISAPPROVED: (advertisement) =>
    refusal('آگهی شما تایید نشد', advertisement, advertisementShowRequest(advertisement.id)),
  AGENCY_APPROVED: ({ id }) => approval('ثبت آژانس شما تایید شد', createViewAgencyAction(id)),
  AGENCY_DISAPPROVED: (agency) => refusal('ثبت آژانس شما تایید نشد', agency, createViewAgencyAction(agency.id)),
  AGENT_APPROVED: (agent) => approval('عضویت شما بعنوان مشاور تائید شد', createViewAgentProfileAction(agent)),
  AGENT_DISAPPROVED: (agent) => refusal('عضویت شما بعنوان مشاور تائید نشد', agent, createViewAgentProfileAction(agent)),
  AGENT_REVIEW_APPROVED: ({ agent }) => agent && approval('نظر شما تائید شد', createViewAgentProfileAction(agent)),
  AGENT_REVIEW_DISAPPROVED: (review) =>
    review.agent && refusal('نظر شما تائید نشد', review, createViewAgentProfileAction(review.agent)),
  NEW_AGENT_REVIEW: ({ user }) =>
    user && {
      tone: 'good',
      placeholder: newMessages,
      headline: `نظر جدید از طرف ${fullName(user)}`,
      isShort: true,
      button: view(openOwnReviews()),
    },
  ADVERTISEMENT_CALL_REQUEST: ({ user, advertisement_id }) =>
    fromPerson(user, ' درخواست تماس نموده است', {
      isShort: true,
      advertisementId: advertisement_id,
      phoneNumber: user?.phone_number,
    }),
};

/** The card of a message; null for one that this version of the app doesn't know. */
export function cardOf({ type, alertable }: Alert): MessageCard | null {
  if (!alertable || !Object.hasOwn(cards, type)) return null;
  const read = cards[type] as (subject: Alert['alertable']) => MessageCard | null | undefined;
  return read(alertable) ?? null;
}
