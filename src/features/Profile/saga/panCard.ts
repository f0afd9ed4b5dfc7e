import { call, put, select } from 'typed-redux-saga';
import { savePanCard } from '#/api/accounts';
import { addError, getCurrentUserInfo } from '#/features/App/model/actions';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { isExplained, notice, reasonFrom } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { panCardOf, panDocument } from '../model/rules/memberForm';

const id = 'profile_updatePanCard';
const refused = { title: 'PAN card already exists', description: '' };
const saved = notice(id, '', { status: 200, title: 'PAN card successfully added' });

export function* updateUserPanCard({ data: { panCard } }: ReturnType<typeof actions.updatePanCardRequest>) {
  const member = yield* select(selectCurrentUserInfo);
  const key = panCardOf(member)?.personTravelDocumentKey ?? null;
  try {
    yield* call(savePanCard, panDocument(member, panCard), key);
    yield* put(actions.panCardSaved());
    yield* put(addError(saved));
    yield* put(getCurrentUserInfo());
  } catch (failure) {
    yield* put(actions.panCardNotSaved());
    yield* put(addError(reasonFrom(failure, { id, ...refused })));
    if (!isExplained(failure)) yield* put(getCurrentUserInfo()); // it may have been saved
  }
}
