/*
 * Prints a line to the console as each walk ends, and the totals when the run is over. The counts
 * and the last presses reach it only as annotations of the types "counts" and "path", which the
 * walk's test pushes, so both sides must spell them alike.
 */
import { dirname, join, relative } from 'node:path';
import type { FullResult, Reporter, TestCase, TestError, TestResult } from '@playwright/test/reporter';

/**
 * The m flag lets ^ match at the start of each line, so nested calls add up: the presses stand
 * eight spaces in.
 */
const indented = (text: string) => text.replace(/^/gm, '    ');

/** One line a walk; for one that fails also why, the last presses, and where its picture is. */
export default class WalkReporter implements Reporter {
  private readonly walks = { passed: 0, failed: 0 };

  onTestEnd({ title }: TestCase, { status, duration, annotations, errors, attachments }: TestResult): void {
    const note = (type: string) => annotations.find((note) => note.type === type)?.description ?? '';
    const hasPassed = status === 'passed';
    // Any status but "passed" counts as failed, also "skipped" and "timedOut".
    this.walks[hasPassed ? 'passed' : 'failed']++;
    console.log(
      `${hasPassed ? '✓' : '✘'} ${title.padEnd(39)} ${note('counts')}, ${Math.round(duration / 1000)} s`,
    );
    if (hasPassed) return;
    // Without an error message, the bare status has to tell the reason.
    console.log(indented(errors[0]?.message ?? status));
    console.log(indented(`The last presses:\n${indented(note('path'))}`));
    const picture = attachments.find(({ name }) => name === 'screenshot')?.path;
    if (picture)
      console.log(
        indented(`${relative('.', picture)}\n${join(relative('.', dirname(picture)), 'path.txt')}`),
      );
  }

  onStdErr(text: string | Buffer): void {
    process.stderr.write(text);
  }

  onError({ message }: TestError): void {
    console.error(message);
  }

  onEnd({ duration }: FullResult): void {
    const { passed, failed } = this.walks;
    console.log(`${passed} walks passed, ${failed} failed, in ${Math.round(duration / 1000)} s`);
  }
}
