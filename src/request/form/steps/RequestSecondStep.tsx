/*
 * Asks for the request type and stores it in the draft, which enables the button. The buttons work
 * with catalogue ids while the draft holds a title, so the choice is translated in both
 * directions: by the reducer when it is stored and by a lookup in `kinds` when it is shown.
 */
import { createNavigate, createNavigationGoBack } from '../../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { KindButtons } from '../../../kit/steps/KindButtons';
import { KindPage } from '../../../kit/steps/KindPage';
import { StepBar } from '../../../kit/steps/StepBar';
import { StepScreen } from '../../../kit/steps/StepScreen';
import { colors } from '../../../kit/theme/colors';
import { RequestTypeCatalogue } from '../../../reference/requestFields';
import { createChangeApplicationTypeIdAction, createChangeRequestTypeIdAction } from '../actions';
import { introduction } from './introduction';

/**
 * Keyed by the catalogue's titles; a visible type without an entry here gets no colour.
 */
const typeColors: Record<string, string> = { PURCHASE: colors.purple, RENT: colors.blue, PREPURCHASE: colors.green };

/**
 * Built once on loading, as the catalogue does not depend on the draft.
 */
const kinds = RequestTypeCatalogue.filter(({ is_visible }) => is_visible).map(({ id, title, dictionary }) => ({
  id,
  title,
  label: dictionary.fa,
  color: typeColors[title],
}));

/** Asks for the type of the request. */
export default function RequestSecondStep() {
  const dispatch = useAppDispatch();
  // Null until a choice is made. Id 2 is stored as RENT and 3 as PREPURCHASE; any other id becomes
  // PURCHASE, so a new catalogue row also needs a case in the reducer.
  const type = useAppSelector(({ request }) => request.store.request.type);
  const next = () => {
    // Clears the application even if the type is unchanged, so the next step starts without a
    // choice.
    dispatch(createChangeApplicationTypeIdAction([]));
    dispatch(createNavigate('RequestThirdStep'));
  };
  return (
    <StepScreen
      bar={<StepBar isFloating onClose={() => dispatch(createNavigationGoBack())} />}
      button={{ isEnable: type !== null, onPress: next }}
    >
      <KindPage introduction={introduction} prompt="به دنبال چه هستید؟">
        <KindButtons
          kinds={kinds}
          chosenId={kinds.find(({ title }) => title === type)?.id ?? null}
          onChoose={(id) => dispatch(createChangeRequestTypeIdAction(id))}
        />
      </KindPage>
    </StepScreen>
  );
}
