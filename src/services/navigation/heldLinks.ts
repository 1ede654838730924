let holds = 0;

/** Lets no link lead away from the screen in front. Returns the end of it. */
export function holdLinks(): () => void {
  holds += 1;
  return () => {
    holds -= 1;
  };
}

export async function linksReleased(): Promise<void> {
  while (holds > 0) await new Promise((resolve) => setTimeout(resolve, 50));
}
