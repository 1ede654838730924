import type { Task } from 'redux-saga';
import { all, cancel, take } from 'redux-saga/effects';
import * as coverage from './coverage';
import * as enrolledDevices from './enrolledDevices';
import * as homeDevices from './homeDevices';
import * as startUp from './startUp';
import type { Steps } from './steps';

const watchers = [
  ...Object.values(startUp),
  ...Object.values(coverage),
  ...Object.values(homeDevices),
  ...Object.values(enrolledDevices),
];

/** The end of a registration drops the answers that are still under way: they are the former user's. */
export function* rootSaga(): Steps {
  while (true) {
    const running: Task[] = yield all(watchers);
    yield take('REGISTRATION/UNREGISTER');
    yield cancel(running);
  }
}
