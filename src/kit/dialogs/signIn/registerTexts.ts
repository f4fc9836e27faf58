/*
 * Shared by both register dialogs, which spread it into their props.
 */
import { strings } from '../../../reference/exploreTexts';

export const registerTexts = {
  text: strings.to_use_this_you_have_be_registered_and_logged_in,
  yesText: strings.register,
  noText: strings.cancel,
};
