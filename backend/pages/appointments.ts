/*
 * Serves the pages on which an install books a call: the topic at `book`, then the day and time at
 * `time`, then the booked session. The topic travels in the address and the rest is posted, and
 * nothing is stored until all three are valid. Sessions are kept in a map under the install's id,
 * and a stored one takes precedence over both forms. Cancelling posts to `book`, which deletes it
 * and leads back to the first step.
 */
import type { Context } from '../core/context.ts';
import type { Install } from '../core/installs.ts';
import { installOfPage, pageOfInstall } from '../core/pagePass.ts';
import { dateOf, document, formOf, notYours } from './document.ts';
import { html } from './html.ts';

interface Session {
  topic: string;
  day: string;
  time: string;
}

const topics = ['Phone or tablet', 'Computer or printer', 'TV or speakers', 'Smart home device', 'Wi-Fi'];
const times = ['9 am to 11 am', '1 pm to 3 pm', '4 pm to 6 pm'];
const dayLength = 24 * 60 * 60 * 1000;

/**
 * Gives the five days after today as `YYYY-MM-DD`, counted in UTC. On a Monday these are Tuesday
 * to Saturday.
 */
const nextDays = () =>
  [1, 2, 3, 4, 5].map((ahead) => new Date(Date.now() + ahead * dayLength).toISOString().slice(0, 10));

/** The session that each install has booked. */
const makeSessions = () => new Map<string, Session>();

/**
 * The radio buttons of one call share a name, so the browser lets the user pick a single one, and
 * `required` makes it insist on a choice.
 */
const choices = (name: string, values: string[]) =>
  values.map(
    (value) =>
      html`<label class="choice"><input type="radio" name="${name}" value="${value}" required> ${value}</label>`,
  );

/**
 * This form has no method and is sent by GET, which replaces the query of the address with the
 * form's fields. The pass would be lost on the way to `time` without the hidden field.
 */
const topicStep = (context: Context) =>
  document(
    'Book a session',
    html`<h1>Book a session</h1><p class="lead">Pick a time that suits you, and an expert calls you.</p>
      <form action="time" class="card">
        <input type="hidden" name="pass" value="${context.address.searchParams.get('pass') ?? ''}">
        <fieldset><legend>What shall we set up together?</legend>${choices('topic', topics)}</fieldset>
        <button>Choose a time</button>
      </form>`,
  );

/**
 * This form has no `action`, so it posts to the address of the page itself, whose query still
 * holds the pass and the topic. With `isIncomplete` the same step is shown again with an error.
 */
const timeStep = (topic: string, isIncomplete: boolean) =>
  document(
    'Choose a time',
    html`<h1 class="step">When shall we call?</h1><p class="lead">${topic}: it takes about half an hour.</p>
      ${isIncomplete && html`<p class="error">Please choose a day and a time.</p>`}
      <form method="post" class="card">
        <label>Day<select name="day">${nextDays().map((day) => html`<option value="${day}">${dateOf(day)}</option>`)}</select></label>
        <fieldset><legend>Time</legend>${choices('time', times)}</fieldset>
        <button>Book session</button>
      </form>`,
  );

/**
 * The cancel button needs a new address for the install, because it posts to `book` and not to the
 * page on which it stands.
 */
const booked = ({ topic, day, time }: Session, install: Install, context: Context) =>
  document(
    'Your session',
    html`<h1 class="step">Your session is booked</h1><p class="lead">Keep the device and your phone at hand.</p>
      <section class="card">
        <div class="row"><span>What</span><span>${topic}</span></div>
        <div class="row"><span>Day</span><span>${dateOf(day)}</span></div>
        <div class="row"><span>Time</span><span>${time}</span></div>
        ${install.lineNumber !== null && html`<div class="row"><span>We call</span><span>${install.lineNumber}</span></div>`}
      </section>
      <form method="post" action="${pageOfInstall(context, 'appointments/book', install)}">
        <button class="plain">Cancel this session</button>
      </form>`,
  );

/** Books a call with an analyst in two steps. An install has one session at a time. */
export async function appointmentsPage(context: Context, name: string) {
  if (name !== 'book' && name !== 'time') return null;
  const install = installOfPage(context);
  if (!install) return notYours();
  const sessions = context.stateOf(makeSessions);
  const isSent = context.request.method === 'POST';
  // Stays undefined at `book`, whatever the query says, and for a topic that is not in the list.
  // What is stored and shown later is thus an entry of `topics` and not text from the request.
  const topic = topics.find((one) => name === 'time' && one === context.address.searchParams.get('topic'));

  // Must come before the lookup of the session below; otherwise the cancelled session would be
  // shown as booked once more.
  if (isSent && name === 'book') sessions.delete(install.id);
  if (isSent && topic) {
    const form = await formOf(context.request);
    // The days are worked out again when the form arrives. If the page was open past midnight in
    // UTC, its first day is no longer offered, and the user is asked to choose again.
    const day = nextDays().find((one) => one === form.get('day'));
    const time = times.find((one) => one === form.get('time'));
    if (!day || !time) return timeStep(topic, true);
    // Replaces an earlier session of this install, which keeps it at one.
    sessions.set(install.id, { topic, day, time });
  }
  // Reached by a plain visit as well as after a booking. With a session in the map, both `book`
  // and `time` show it, so a second one can't be started before the first is cancelled.
  const session = sessions.get(install.id);
  if (session) return booked(session, install, context);
  return topic ? timeStep(topic, false) : topicStep(context);
}
