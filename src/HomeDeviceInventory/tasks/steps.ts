import { call, type Effect, put, select, takeLatest } from 'redux-saga/effects';
import { SetErrorState } from '../actions';
import { errorStateOf } from '../failures';
import type { InventoryUserData } from '../records';
import { selectInitialSettings, selectUserData } from '../selectors';
import type { InventoryAction, Payloads, SideLoad } from '../state/payloads';
import { showInventoryToast } from '../ui/showInventoryToast';

// Typed steps for workers, which take them with `yield*` where they have a result.

// biome-ignore lint/suspicious/noExplicitAny: each effect has a result of its own, which the steps below name
export type Steps<Result = void> = Generator<Effect, Result, any>;

/** A new request cancels the worker of the one before. */
export const watch = <Type extends keyof Payloads>(
  type: Type,
  worker: (action: InventoryAction<Type>) => Steps,
) => takeLatest<InventoryAction<Type>>(type, worker);

export const tell = <Type extends keyof Payloads>(
  type: Type,
  ...[payload]: Payloads[Type] extends undefined ? [] : [Payloads[Type]]
) => put(payload === undefined ? { type } : { type, payload });

export function* currentUserData(): Steps<InventoryUserData> {
  return yield select(selectUserData);
}

export function* answerOf<Answer>(request: () => Promise<Answer>): Steps<Answer> {
  return yield call(request);
}

/** The server's answer to an operation; none is a failure with this message. */
export function* required<Input, Answer>(
  operation: (input: Input, userData: InventoryUserData) => Promise<Answer | null>,
  input: NoInfer<Input>,
  message: string,
): Steps<Answer> {
  const userData = yield* currentUserData();
  const answer = yield* answerOf(() => operation(input, userData));
  if (answer === null) throw new Error(message);
  return answer;
}

export const report = (failure: unknown) => put(SetErrorState(errorStateOf(failure)));

/** The shared error record can't tell which load failed, and the next success clears it. */
export function* markLoad(load: SideLoad, hasFailed: boolean): Steps {
  const { failedLoads } = yield select(selectInitialSettings);
  if (Boolean(failedLoads?.[load]) !== hasFailed) yield tell('SET_LOAD_FAILED', { [load]: hasFailed });
}

export const clearError = () => put(SetErrorState({ error: false }));

export const showFailure = () => call(showInventoryToast, 'Something went wrong!', 'failure_toast');
