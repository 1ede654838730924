import { ignore } from '../helpers/ignore';
import { abandonSignIn } from '../okta';

let abandon: () => void = ignore;

/** The user has left the form that was registering this phone or signing in. */
export function giveUpRegistration(): void {
  abandon();
  abandonSignIn();
}

/** For each answer that registers the phone or its user. The last attempt wins: a late answer to another is dropped. */
export function unlessGivenUp<Answer>(answer: Promise<Answer>): Promise<Answer> {
  abandon();
  return new Promise((resolve, reject) => {
    abandon = () => reject(new Error('The registration was given up'));
    answer.then(resolve, reject);
  });
}
