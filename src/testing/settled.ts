import { act } from '@testing-library/react-native';
import { connectLocalServers } from './localServers';
import { nextTurn } from './timers';

export const servers = connectLocalServers();

/** The variables of each request of that operation. */
export const sentVariables = (operation: string) => servers.sent(operation).map(({ variables }) => variables);

/** Their `input` alone. */
export const sentInputs = <Input = unknown>(operation: string) =>
  sentVariables(operation).map((variables) => (variables as { input: Input }).input);

const quietTurns = 4;
const mostTurns = 2000;
let drawings = 0;

export function countDrawing(): void {
  drawings += 1;
}

/**
 * Does something, and waits until the app neither asks nor draws any more. What the action returns isn't waited for:
 * it may last until the user has answered.
 */
export async function settled(action?: () => unknown): Promise<void> {
  const failures: unknown[] = [];
  const run = async () => action?.();
  await act(async () => {
    run().catch((error) => failures.push(error));
    await nextTurn();
  });
  for (let turn = 0, quiet = 0; quiet < quietTurns; turn += 1) {
    if (turn === mostTurns) throw new Error('The app never comes to rest: it keeps drawing or asking.');
    const [moves, drawn] = [servers.moves(), drawings];
    await act(nextTurn);
    quiet = servers.isBusySince(moves) || drawings !== drawn ? 0 : quiet + 1;
  }
  if (failures.length > 0) throw failures[0];
}

/** Lets time pass on the clock of `jest.useFakeTimers()`. */
export async function pass(milliseconds: number): Promise<void> {
  await act(() => jest.advanceTimersByTimeAsync(milliseconds));
  await settled();
}
