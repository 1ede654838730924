/*
 * Checks that only an exact environment name is accepted, and that anything else becomes
 * production with one logged complaint.
 */
import { getValidContentEnvironment } from './environment';

test.each([
  ['staging', 'staging', 0],
  [' staging', 'production', 1],
  ['Production', 'production', 1],
  [undefined, 'production', 1],
])('the content environment %j becomes %s', (given, environment, complaints) => {
  // Silences the expected complaint and counts it.
  const error = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(getValidContentEnvironment(given)).toBe(environment);
  expect(error).toHaveBeenCalledTimes(complaints);
  error.mockRestore();
});
